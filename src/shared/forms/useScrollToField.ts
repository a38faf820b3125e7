import { useRef, type RefObject } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';

/** Brings a field to the top of the frame that its form stands in; without a name, the form itself. */
export function useScrollToField(scrollViewRef: RefObject<ScrollView | null>) {
  const form = useRef<View>(null);
  const formTop = useRef(0);
  const fields = useRef<Record<string, View | null>>({});

  const scrollTo = (top: number) => scrollViewRef.current?.scrollTo({ y: formTop.current + top });

  return {
    formProps: {
      ref: form,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        formTop.current = nativeEvent.layout.y;
      },
    },
    refOf: (name: string) => (view: View | null) => {
      fields.current[name] = view;
    },
    scrollToField(name?: string) {
      const field = name && fields.current[name];
      if (!field) scrollTo(0);
      else if (form.current) field.measureLayout(form.current, (_left, top) => scrollTo(top));
    },
  };
}
