import { type ReactNode, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { Cell, type CellProps } from '../Cell/Cell';

interface Props extends Omit<CellProps, 'title' | 'prefix' | 'style' | 'styles'> {
  /** The label: a text or an element. `title` wins. */
  title?: ReactNode;
  prefix?: ReactNode;
  required?: boolean;
  /** Shown while there is no value. */
  placehold?: string;
  /** Adds an arrow at the right. */
  clickable?: boolean;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks & { valueText?: object }>;
}

/** A row of a form with its label and its value. */
export function ListItem(props: Props) {
  const { title, prefix, required = false, placehold, clickable, style, styles, ...cell } = props;
  const { value, size = 'sm', valueAlign = 'left', ...rest } = cell;
  const parts = useNamedParts<typeof looks & { valueText?: object }>(looks, styles);
  const hasValue = !isEmpty(value);
  const cellStyles = useMemo(() => {
    const valueText = [parts.contentLabel, !hasValue && { color: '$text_color_hint' }, parts.valueText];
    return { ...parts, valueText };
  }, [parts, hasValue]);

  const label = isEmpty(title) ? prefix : title;
  const isText = typeof label === 'string' || typeof label === 'number';
  return (
    <View style={[{ backgroundColor: '$container_bg_color' }, style]}>
      <Cell
        size={size}
        valueAlign={valueAlign}
        rightIcon={clickable ? 'icon_right_outlined' : undefined}
        {...rest}
        value={hasValue ? value : placehold}
        styles={cellStyles}
        titleSlot={
          isText ? (
            <View style={parts.prefixWrapper}>
              <Text numberOfLines={1} style={parts.prefixLabel}>
                {label}
              </Text>
              {/* The invisible mark keeps its place, so that the labels of all rows line up. */}
              <Text aria-hidden={!required} style={[parts.prefixRequired, !required && unseen]}>
                *
              </Text>
            </View>
          ) : (
            label
          )
        }
      />
      <View style={parts.line} />
    </View>
  );
}

const unseen = { color: 'transparent' };

const looks = CStyleSheet.create({
  wrapper: { backgroundColor: '$container_bg_color' },
  titleText: { fontWeight: 'bold' },
  prefixWrapper: { width: 88, flexDirection: 'row', alignItems: 'center' },
  prefixLabel: { fontWeight: 'bold', fontSize: '$font_size', color: '$text_color' },
  prefixRequired: { color: '$warning_color', fontSize: '$font_size', fontWeight: 'bold' },
  contentWrapper: {},
  contentLabel: {
    textAlign: 'left',
    fontSize: '$font_size',
    lineHeight: 20,
    color: '$text_color_secondary',
  },
  line: { height: CStyleSheet.hairlineWidth, marginLeft: 16, backgroundColor: '$border_color' },
});
