import { RenderHTML, type MixedStyleDeclaration } from '@native-html/render';

interface HtmlTextProps {
  html: string;
  width: number;
  style: MixedStyleDeclaration;
  onLink: (address: string) => void;
}

/** Draws HTML with the phone's own texts. */
export const HtmlText = ({ html, width, style, onLink }: HtmlTextProps) => (
  <RenderHTML
    source={{ html }}
    contentWidth={width}
    baseStyle={style}
    systemFonts={style.fontFamily ? [style.fontFamily] : undefined}
    // As browsers do, a line break that ends a block adds no empty line.
    enableExperimentalBRCollapsing
    enableExperimentalGhostLinesPrevention
    renderersProps={{ a: { onPress: (_event, address) => onLink(address) } }}
  />
);
