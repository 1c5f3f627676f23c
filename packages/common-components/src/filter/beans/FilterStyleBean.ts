import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CStyleSheet } from '../../primitivesIndex';
import { mergeStyles, type Themed } from '../../theme/resolve';

type BoxStyle = StyleProp<Themed<ViewStyle>>;

export interface FilterLooks {
  modalMode?: 'fullscreen' | 'drop';
  headerType?: 'default' | 'ellipse';
  /** The style of the header on the page. */
  style?: BoxStyle;
  /** The whole bar, the header above an open panel, and the mask under it. */
  styles?: { [Part in 'wrapperStyle' | 'modalFilterStyle' | 'modalBg']?: Themed<ViewStyle> };
  headerItemStyle?: StyleProp<Themed<TextStyle>>;
}

const defaults: FilterLooks['styles'] = CStyleSheet.create({
  modalBg: { position: 'absolute', width: '100%', height: '100%', backgroundColor: '$mask_color' },
});

/** The looks of a filter bar by its props. */
export class FilterStyleBean {
  private props: FilterLooks = {};
  private merged = defaults!;

  constructor({ props }: { props: FilterLooks }) {
    this.updateData({ props });
  }

  updateData({ props }: { props: FilterLooks }): void {
    this.props = props;
    this.merged = mergeStyles(defaults!, props.styles);
  }

  /** The style of the header on the page, or of its copy above an open panel. */
  _getFilterHeaderStyle(isModalCopy: boolean, left: number): BoxStyle {
    if (!isModalCopy) return this.props.style;
    return [this.copyStyle(left), this.merged.modalFilterStyle];
  }

  private copyStyle(left: number): BoxStyle {
    if (this.props.headerType !== 'ellipse') {
      return { borderBottomWidth: CStyleSheet.hairlineWidth, borderColor: '$border_color' };
    }
    if (this.props.modalMode === 'drop') return { paddingLeft: left, paddingBottom: 16 };
    return { paddingVertical: 8, paddingLeft: 16, backgroundColor: '$page_bg_color' };
  }

  get styles() {
    return this.merged;
  }

  get _headerItemStyle() {
    return CStyleSheet.flatten(this.props.headerItemStyle as StyleProp<ViewStyle>) as Themed<ViewStyle>;
  }
}
