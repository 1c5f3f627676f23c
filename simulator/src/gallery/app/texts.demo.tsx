/*
 * Renders the same sample words and price in each text style that the module exports, so a new
 * style appears here by itself.
 */
import * as texts from '../../../../apps/supplier/src/ui/texts';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

const Demo = () =>
  Object.entries(texts).map(([name, Look]) => (
    <Piece key={name} name={name}>
      <Look>供应商 128.00</Look>
    </Piece>
  ));

export default {
  name: 'HeadingBig, Heading1, Heading2, Paragraph, Tip, TextBlue, PriceTextGreen, PriceTextRed, PriceTextBlack',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
