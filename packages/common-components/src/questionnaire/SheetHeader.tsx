/*
 * Builds the top of an answer sheet: a row with the title and the close mark, and a banner for the
 * sheet's tips. A host can replace the left part, the close mark or the whole row, and what it
 * supplies is drawn as it is. Only the built-in close mark calls `onClose`, so a host that
 * replaces it has to close the sheet by its own means.
 */
import type { ReactNode } from 'react';
import { pictures } from '../cards/parts/pictures';
import { isEmpty } from '../common/commonUtils';
import { CommonIcon } from '../display/CommonIcon/CommonIcon';
import { Header } from '../layout/Header/Header';
import { ImageBackground, Text, TouchableOpacity, View } from '../primitivesIndex';
import type { AnswerSheet } from './questions';
import type { SheetStyles } from './sheetStyles';

export interface PopupTitle {
  /** The title. */
  afterActionName?: string | null;
  /** Replaces the mark and the title. */
  left?: ReactNode;
  /**
   * Without it `right` isn't drawn either.
   */
  showCloseBtn?: boolean;
  /** Replaces the close mark. */
  right?: ReactNode;
  /** Called after the close mark has closed the sheet. */
  rightAction?: () => void;
  /** Replaces the whole row. */
  header?: ReactNode;
}

interface Props {
  data: PopupTitle;
  mStyles: SheetStyles;
  onClose?: () => void;
}

export function SheetHeader({ data, mStyles, onClose }: Props) {
  // This return comes first, so `left`, `right` and `showCloseBtn` have no effect beside a
  // `header`.
  if (data.header) return data.header;
  // `??` keeps an empty string as the title and falls back only for null or undefined.
  const title = data.left ?? (
    <View style={mStyles.titleLeftViewStyle}>
      <CommonIcon
        name="ic_radio"
        color="$primary_color"
        size={24}
        style={{ alignSelf: 'flex-end', marginRight: 8 }}
      />
      <Text numberOfLines={2} style={mStyles.titleLeftTextStyle}>
        {data.afterActionName}
      </Text>
    </View>
  );
  return (
    <Header
      title={<View style={{ flexShrink: 1 }}>{title}</View>}
      arrow={data.showCloseBtn && <CloseMark {...{ data, onClose }} boxStyle={mStyles.closeViewStyle} />}
      style={mStyles.header}
      // The close mark stays easy to press beside a long title.
      styles={{ arrowWrap: { minWidth: 44, alignSelf: 'stretch' } }}
    />
  );
}

interface CloseMarkProps extends Omit<Props, 'mStyles'> {
  boxStyle: SheetStyles['closeViewStyle'];
}

export function CloseMark({ data, onClose, boxStyle }: CloseMarkProps) {
  if (data.right) return data.right;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="关闭"
      style={boxStyle}
      onPress={() => {
        onClose?.();
        data.rightAction?.();
      }}
    >
      <CommonIcon name="ic_close" size={16} color="$text_color" />
    </TouchableOpacity>
  );
}

/** A note above the questions. */
export function TipsBanner({ sheet, mStyles }: { sheet: AnswerSheet; mStyles: SheetStyles }) {
  if (isEmpty(sheet.questionTips)) return null;
  // An empty image address also falls back to `pictures.questionTips`, because of `||`.
  return (
    <ImageBackground
      source={{ uri: sheet.questionTipsImageUrl || pictures.questionTips }}
      style={mStyles.contentDescViewStyle}
    >
      <Text numberOfLines={1} style={mStyles.contentDescTextStyle}>
        {sheet.questionTips}
      </Text>
    </ImageBackground>
  );
}
