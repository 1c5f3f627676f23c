/*
 * Shows the items of a category as a grid of check boxes and passes each new choice to `onChange`.
 * The given choice goes through a `BaseBean` before the grid gets it.
 */
import { entriesOf } from '../../common/commonUtils';
import { BaseBean } from '../beans/BaseBean';
import { keysOf } from '../beans/items';
import type { DefaultCategory, Item } from '../beans/types';
import { useFilerContext } from '../filterContext';
import type { CategoryProps } from './categoryProps';
import { ItemCheckBox } from './ItemCheckBox';

/** A grid of items. */
export function BaseCategory(props: CategoryProps<DefaultCategory, readonly Item[]>) {
  const { data, activeSelect, onChange, style } = props;
  // Falls back to 3 columns if the context has no check box settings.
  const { columns = 3 } = useFilerContext().config?.checkBox ?? {};
  // This return must stay below the hook, since React needs the same hooks in each render.
  if (!data.menu) return null;
  return (
    <ItemCheckBox
      menu={data.menu}
      chosen={new BaseBean({ active: activeSelect }).active}
      multiple={data.multi}
      allowDeselected={!data.required}
      singleValues={keysOf(entriesOf(data.menu).filter(({ unique }) => unique))}
      columns={columns}
      {...(columns <= 4 && { vertical: 8, horizontal: 8 })}
      style={[{ paddingVertical: 0 }, style]}
      onChange={items => onChange?.(items)}
    />
  );
}
