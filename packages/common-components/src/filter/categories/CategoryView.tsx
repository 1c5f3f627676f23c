/*
 * Draws a category's title and, below it, the component that `bodies` holds for its type. The
 * component gets the same props as the category except for `style`, which belongs to the outer
 * view.
 */
import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { BaseCategory } from './BaseCategory';
import type { CategoryProps } from './categoryProps';
import { DragCategory } from './DragCategory';
import { SortCategoryView } from './SortCategoryView';
import { StepCategory } from './StepCategory';

/**
 * The `never` parameters let components with different data and choice types share one map; the
 * price is the cast where the body is rendered.
 */
interface Body {
  View: ComponentType<CategoryProps<never, never>>;
  style?: Themed<ViewStyle>;
}

const bodies = new Map<string, Body>([
  ['default', { View: BaseCategory }],
  ['step', { View: StepCategory, style: { marginTop: 10 } }],
  ['drag', { View: DragCategory, style: { marginTop: 10 } }],
  ['sort', { View: SortCategoryView }],
]);

/** A category: its title and, by its type, what to choose with. */
export function CategoryView({ style, ...props }: CategoryProps) {
  const { type, label, multi } = props.data;
  // `||` is needed instead of `??`, because an empty text also stands for the default type. For a
  // type without an entry the result is undefined, and only the title is drawn.
  const body = bodies.get(type || 'default');
  // For `sort` the first style is `false`, which React Native ignores, so that category has no
  // bottom padding.
  return (
    <View style={[type !== 'sort' && styles.category, style]}>
      {!isEmpty(label) && (
        <View style={styles.title}>
          <Text style={styles.label}>{`${label}${multi ? '(多选)' : ''}`}</Text>
          <CommonIcon name="ic_notice" size={7} color="$warning_color" style={styles.mark} />
        </View>
      )}
      {body && <body.View {...(props as CategoryProps<never, never>)} style={body.style} />}
    </View>
  );
}

const styles = CStyleSheet.create({
  category: { paddingBottom: 16 },
  title: { flexDirection: 'row', marginLeft: 12, marginBottom: 8 },
  label: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
  mark: { marginLeft: 2 },
});
