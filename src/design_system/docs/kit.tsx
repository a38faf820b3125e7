/*
 * Supplies the parts of a catalogue page: its frame and links, headings, live examples, code
 * samples and property tables. Example joins several of them, with heading and description on top,
 * then the Showcase, then the CodeSnippet. Spacing comes mostly from the theme, read by useTheme
 * or by hooks made with themedStyles. codeOf is declared without a body, so its calls have to be
 * replaced before the code runs.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type ScrollViewProps,
  type ViewProps,
} from 'react-native';

import { ButtonIcon, Typography, type TypographyProps } from '@/design_system/components';
import { copy, rtlArrowLeftIcon } from '@/design_system/icons';
import { textSide, themedStyles, useTheme } from '@/design_system/theme';
import { copyText } from '@/platform/clipboard';
import { SafeAreaView } from '@/platform/safe-area';

/**
 * The other view props go to the SafeAreaView after its own style, so a given style takes the
 * place of the flex and padding instead of adding to them.
 */
type PageContainerProps = ViewProps &
  Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> & { showBackButton?: boolean };

/** The frame of a catalogue page: the way back stays in place while the content scrolls. */
export const PageContainer = ({
  children,
  showBackButton = true,
  keyboardShouldPersistTaps,
  ...rest
}: PageContainerProps) => (
  <SafeAreaView style={{ flex: 1, padding: 20 }} {...rest}>
    {showBackButton && <BackButton />}
    <ScrollView keyboardShouldPersistTaps={keyboardShouldPersistTaps}>
      <View style={{ padding: 20 }}>{children}</View>
    </ScrollView>
  </SafeAreaView>
);

/**
 * A component of its own, so that useNavigation runs just where the button is shown: a page with
 * showBackButton false doesn't ask for navigation here.
 */
const BackButton = () => {
  const { theme } = useTheme();
  const { goBack } = useNavigation();
  return (
    <ButtonIcon
      icon={rtlArrowLeftIcon}
      accessibilityLabel="Back"
      onPress={goBack}
      style={{ marginStart: theme.spacingS, marginVertical: theme.spacingXS }}
    />
  );
};

/** A word in a text that leads to another page of the catalogue. */
export const PageLink = ({ page, children }: { page: string; children: string }) => {
  // The type argument lets navigate take any string, so the compiler won't notice a page name that
  // no screen has.
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  return (
    <Typography underline role="link" onPress={() => navigate(page)}>
      {children}
    </Typography>
  );
};

type TextProps = Pick<TypographyProps, 'children' | 'style'>;

/**
 * The caller's style follows the margin and can override it; the other headings and descriptions
 * keep the same order.
 */
export const PageTitle = ({ children, style }: TextProps) => {
  const { theme } = useTheme();
  return (
    <Typography type="h1" style={[{ marginBottom: theme.spacingS }, style]}>
      {children}
    </Typography>
  );
};

/**
 * Has the smaller gap below, spacingXS against the title's spacingS, which ties it closer to its
 * section.
 */
export const SectionHeading = ({ children, style }: TextProps) => {
  const { theme } = useTheme();
  return (
    <Typography type="h2" style={[{ marginBottom: theme.spacingXS }, style]}>
      {children}
    </Typography>
  );
};

/** `spacingBelow` is "s" where examples follow. */
export const SectionDescription = ({
  children,
  style,
  spacingBelow = 'l',
}: TextProps & { spacingBelow?: 's' | 'l' }) => {
  // Without spacingBelow the larger spacingL applies, which parts the text from the next section.
  const { theme } = useTheme();
  const marginBottom = spacingBelow === 's' ? theme.spacingS : theme.spacingL;
  return (
    <Typography type="bodyBig" style={[{ marginBottom }, style]}>
      {children}
    </Typography>
  );
};

type ShowcaseProps = Pick<ViewProps, 'children' | 'style'> & {
  /** Between the examples. */
  gap?: 'XS' | 'S' | 'M' | 'L';
  /** Puts the examples side by side. */
  row?: boolean;
  /**
   * True unless given: holds the examples to a width of 500 in a browser. Elsewhere it changes
   * nothing.
   */
  shrinkWidthOnWeb?: boolean;
};

/** Holds the live examples of a section. */
export const Showcase = ({
  children,
  gap,
  row = false,
  style,
  shrinkWidthOnWeb = true,
}: ShowcaseProps) => {
  // The gap's name completes a theme key: "S" reads theme.spacingS. Without a gap the value stays
  // undefined and no space is set between the examples.
  const { theme } = useTheme();
  const frame = {
    gap: gap && theme[`spacing${gap}`],
    padding: theme.spacingXS,
    marginBottom: theme.spacingS,
    maxWidth: Platform.OS === 'web' && shrinkWidthOnWeb ? 500 : undefined,
  };
  return <View style={[frame, row && styles.row, style]}>{children}</View>;
};

/**
 * Needs nothing from the theme, so it is made once. Examples that don't fit beside each other wrap
 * to the next line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});

/**
 * The text of code that stands in the same file, with all that it uses. The build writes it (codeOf.js):
 * what a page offers to copy is what it runs.
 */
export declare function codeOf(...code: unknown[]): string;

/** A code sample, and a button that copies it. */
export const CodeSnippet = ({
  children,
  style,
}: {
  /**
   * A plain string, because the same value is both drawn and copied.
   */
  children: string;
  style?: ViewProps['style'];
}) => {
  // Hides the module's `styles` within this component.
  const styles = useCodeStyles();
  return (
    <View {...leftToRight} style={[styles.block, style]}>
      <ButtonIcon
        icon={copy}
        accessibilityLabel="Copy"
        onPress={() => void copyText(children)}
        style={styles.copyButton}
      />
      <ScrollView horizontal contentContainerStyle={styles.scrolled}>
        <Text style={styles.sample}>{children}</Text>
      </ScrollView>
    </View>
  );
};

// Code runs from left to right in every language.
const leftToRight = { dir: 'ltr' } as ViewProps;

/**
 * The colours are fixed, so a sample is light on dark in both themes. The button lies over the
 * code, and its zIndex keeps it above the ScrollView that is drawn after it.
 */
const useCodeStyles = themedStyles((theme) =>
  StyleSheet.create({
    block: {
      position: 'relative',
      marginBottom: theme.spacingL,
      paddingVertical: theme.spacingS,
      backgroundColor: '#2B2D30',
    },
    copyButton: { position: 'absolute', top: 6, right: 6, zIndex: 2 },
    scrolled: { paddingHorizontal: theme.spacingS },
    sample: { color: '#fff', fontFamily: 'monospace' },
  }),
);

/**
 * What Example doesn't take for itself, such as children, gap and row, goes on to Showcase.
 * spacingBelow starts at "s" here, where SectionDescription alone would take "l".
 */
type ExampleProps = ShowcaseProps & {
  title: string;
  description?: ReactNode;
  spacingBelow?: 's' | 'l';
  code: string;
};

/** A section that shows components live and as code. */
export const Example = ({
  title,
  description,
  spacingBelow = 's',
  code,
  ...showcase
}: ExampleProps) => (
  <>
    <SectionHeading>{title}</SectionHeading>
    {description && (
      <SectionDescription spacingBelow={spacingBelow}>{description}</SectionDescription>
    )}
    <Showcase {...showcase} />
    <CodeSnippet>{code}</CodeSnippet>
  </>
);

export interface PropertyRow {
  /**
   * Also the React key of the row, so it must be unique within a table.
   */
  name: string;
  /**
   * Shown as "-" when left out or empty, as is the default.
   */
  options?: string;
  default?: string;
  description: string;
}

type APITableProps = Pick<ViewProps, 'style'> & { propsCells: PropertyRow[] };

/** The properties of a component. */
export const APITable = ({ propsCells, style }: APITableProps) => {
  // A row's cells must follow the order of the header's four titles, since nothing but position
  // ties a value to its column.
  const styles = useTableStyles();
  return (
    <View style={style}>
      <ScrollView horizontal contentContainerStyle={styles.scrolled}>
        <View style={styles.table}>
          <Row isHeader cells={['Name', 'Options', 'Default', 'Description']} />
          {propsCells.map((row) => (
            <Row
              key={row.name}
              cells={[row.name, row.options || '-', row.default || '-', row.description]}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
};

/**
 * Serves the header and the data rows alike. The column index can be the key because cells don't
 * move within a row.
 */
const Row = ({ cells, isHeader }: { cells: string[]; isHeader?: boolean }) => {
  const styles = useTableStyles();
  return (
    <View style={[styles.row, isHeader && styles.header]}>
      {cells.map((text, column) => (
        <View key={column} style={styles.cell}>
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
};

/**
 * The table draws the top and start borders, each cell its bottom and end, so neighbours share one
 * line of 2 and not two. Equal flex lines the columns up across rows: at the minimum of 680, less
 * the start border of 2, each of four gets 169.5. On a screen 360 wide the table keeps 680 and
 * scrolls.
 */
const useTableStyles = themedStyles((theme) =>
  StyleSheet.create({
    // Narrower columns would break words in the middle; phones scroll.
    scrolled: { width: '100%', minWidth: 680 },
    table: {
      flex: 1,
      backgroundColor: theme.colorBase,
      borderColor: theme.color2,
      borderTopWidth: 2,
      borderStartWidth: 2,
    },
    row: { flexDirection: 'row' },
    header: { height: 40, backgroundColor: theme.color1 },
    cell: {
      flex: 1,
      justifyContent: 'center',
      borderColor: theme.color2,
      borderBottomWidth: 2,
      borderEndWidth: 2,
    },
    text: {
      paddingVertical: theme.spacingXS,
      paddingHorizontal: theme.spacingXS / 2,
      color: theme.colorTextNormal,
      fontFamily: theme.fonts.fontFamilyRegular,
      fontSize: 13,
      fontStyle: 'normal',
      lineHeight: 16,
      textAlign: textSide.start,
    },
  }),
);
