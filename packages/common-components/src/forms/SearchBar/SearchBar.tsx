/*
 * Offers the kit's search bar, wrapped by `wrapKitControl` like the wheels of `Picker`.
 */
import { SearchBar as KitSearchBar } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

export const SearchBar = wrapKitControl(KitSearchBar);
