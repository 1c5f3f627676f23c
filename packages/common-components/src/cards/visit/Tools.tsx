import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { RedDot } from '../../display/RedDot/RedDot';
import { GUIDE_COMPONENTS_TYPES, GuideWrapper } from '../../guide/guideIndex';
import { Grid } from '../../layout/Grid/Grid';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import { mergeStyles, type Themed } from '../../theme/resolve';
import { Picture } from '../parts/Picture';

interface ToolRecord {
  image?: string | null;
  text?: string;
  /** On the red dot. */
  value?: number | string;
  /** What a press opens. Guides find the tool by it. */
  jump_content?: string;
}

interface ItemProps {
  data: ToolRecord;
  /** A plain dot. */
  showWithoutValueText?: boolean;
  style?: StyleProp<Themed<ViewStyle>>;
  /** `dotWrap` is the dot's place, `dotStyle` its own box. */
  styles?: NamedParts<typeof looks>;
}

/** A tool's picture, its name, and the number of things to do there. */
export function ToolItem({ data, showWithoutValueText, style, ...props }: ItemProps) {
  const { image, text, value } = data;
  const styles = useNamedParts(looks, props.styles);
  return (
    <View style={[styles.wrap, style]}>
      <View>
        <Picture address={image} resizeMode="contain" style={styles.image} />
        <RedDot
          value={value}
          showWithoutValueText={showWithoutValueText}
          style={styles.dotWrap}
          dotWrap={styles.dotStyle}
        />
      </View>
      {text ? (
        <Text numberOfLines={1} style={styles.text}>
          {text}
        </Text>
      ) : null}
    </View>
  );
}

interface Props<Tool>
  extends Omit<ComponentProps<typeof Grid<Tool>>, 'renderItem'>,
    Pick<ItemProps, 'styles'> {
  showWithoutValueText?: (index: number) => boolean;
}

/** Tools in a grid; guides can lead to each. */
export function Tools<Tool extends ToolRecord>({ styles, showWithoutValueText, ...grid }: Props<Tool>) {
  return (
    <Grid
      verticalSpace={16}
      horizontalSpace={2}
      itemStyle={seeThrough.wrap}
      {...grid}
      renderItem={(tool, index) => (
        <GuideWrapper elementType={GUIDE_COMPONENTS_TYPES['tools-item']} elementKey={tool.jump_content}>
          <ToolItem
            data={tool}
            styles={mergeStyles(seeThrough, styles)}
            showWithoutValueText={showWithoutValueText?.(index)}
          />
        </GuideWrapper>
      )}
    />
  );
}

// On a small phone a dot reaches into the next cell, whose ground would cover it.
const seeThrough = { wrap: { backgroundColor: 'transparent' } } as const;

const looks = CStyleSheet.create({
  wrap: { alignItems: 'center', backgroundColor: '$container_bg_color' },
  image: { width: 32, height: 32, overflow: 'hidden' },
  text: { marginTop: 12, color: '$text_color_sub', fontSize: '$font_size_hint' },
  dotWrap: { position: 'absolute', top: -5, left: 25 },
  dotStyle: {},
});
