/*
 * Draws Button in ten looks, then WhiteSpace between two buttons and WingBlank around one. The
 * looks are split into two lists by the ground they need: draw turns an entry of either list into
 * a button labelled with its own type, and the second list is drawn on a View in the primary
 * colour.
 */
import { Button, View, WhiteSpace, WingBlank } from 'common-components';
import type { ComponentProps } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * Derived from the props of Button, so a look that the library renames fails to compile in the
 * lists below. NonNullable takes out the undefined that an optional prop brings along.
 */
type Type = NonNullable<ComponentProps<typeof Button>['type']>;

const plain: Type[] = [
  'normal',
  'primary',
  'disabled',
  'ghost-primary',
  'ghost-primary-disabled',
  'finished',
  'ghost-finished',
];
/**
 * These three and the seven above make the ten that the Piece announces.
 */
const onColour: Type[] = ['disabled-above-colored', 'ghost-normal', 'ghost-normal-disabled'];
const draw = (type: Type) => (
  <Button key={type} type={type}>
    {type}
  </Button>
);

const Demo = () => (
  <>
    <Piece name="Button" about="in its ten looks">
      <InThemes>
        {plain.map(draw)}
        <View style={{ backgroundColor: '$primary_color', padding: 12, gap: 8 }}>{onColour.map(draw)}</View>
      </InThemes>
    </Piece>
    <Piece name="WhiteSpace" about="between two buttons">
      <Button>上</Button>
      <WhiteSpace />
      <Button>下</Button>
    </Piece>
    <Piece name="WingBlank" about="beside a button">
      <WingBlank>
        <Button>确定</Button>
      </WingBlank>
    </Piece>
  </>
);

export default {
  name: 'Button, WhiteSpace, WingBlank',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
