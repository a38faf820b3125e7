import {
  HTMLContentModel,
  HTMLElementModel,
  RenderHTML,
  type MixedStyleDeclaration,
  type RenderHTMLProps,
} from '@native-html/render';
import { useMemo } from 'react';

interface HtmlTextProps {
  html: string;
  width: number;
  style: MixedStyleDeclaration;
  /** By the names of tags. */
  tagStyles: Record<string, MixedStyleDeclaration>;
  /** Of those that the text itself brings. */
  ignoredStyles: RenderHTMLProps['ignoredStyles'];
  /** The families that the styles name. */
  fonts: string[];
  onLink: (address: string) => void;
}

const { block, mixed } = HTMLContentModel;

/** The kit leaves out what stands in elements that it doesn't know, and these hold texts. */
const elements = Object.fromEntries(
  Object.entries({
    font: mixed,
    center: block,
    details: block,
    summary: block,
    caption: block,
  }).map(([tagName, contentModel]) => [
    tagName,
    HTMLElementModel.fromCustomModel({ tagName, contentModel }),
  ]),
);

/** Draws HTML with the phone's own texts. */
export const HtmlText = ({
  html,
  width,
  style,
  tagStyles,
  ignoredStyles,
  fonts,
  onLink,
}: HtmlTextProps) => {
  // With each new object the kit draws the whole text anew.
  const renderers = useMemo(
    () => ({ a: { onPress: (_event: unknown, address: string) => onLink(address) } }),
    [onLink],
  );
  return (
    <RenderHTML
      source={{ html }}
      contentWidth={width}
      baseStyle={style}
      tagsStyles={tagStyles}
      ignoredStyles={ignoredStyles}
      systemFonts={fonts}
      customHTMLElementModels={elements}
      // As in browsers, a line break that ends a block adds no empty line.
      enableExperimentalBRCollapsing
      enableExperimentalGhostLinesPrevention
      renderersProps={renderers}
    />
  );
};
