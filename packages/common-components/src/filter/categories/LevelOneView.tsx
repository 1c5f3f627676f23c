/*
 * Draws a CategoryView for each category and turns a choice made in one of them into the choices
 * of the whole list, with a rival of the same `mutexKey` cleared by chooseInCategory.
 */
import { View } from '../../primitivesIndex';
import { LevelOneBean } from '../beans/LevelOneBean';
import type { Category, CategoryChoices } from '../beans/types';
import { CategoryView } from './CategoryView';
import type { CategoryProps } from './categoryProps';
import { chooseInCategory } from './choices';

/** A list of categories. */
export function LevelOneView(props: CategoryProps<readonly Category[] | undefined, CategoryChoices>) {
  // The lines below read the bean's `data` and `active`, because the props themselves may be
  // undefined or null.
  const { data, active } = new LevelOneBean({ data: props.data, active: props.activeSelect });
  if (data.length === 0) return null;
  return (
    <View style={props.style}>
      {data.map((category, index) => (
        <CategoryView
          key={`${index} ${category.key}`}
          data={category}
          activeSelect={active[category.key]}
          onChange={choice => props.onChange?.(chooseInCategory(data, active, category, choice))}
        />
      ))}
    </View>
  );
}
