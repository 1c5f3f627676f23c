import { GuideCommonView, type GuideCommonViewProps } from './GuideCommonView';
import { GuideTransformView } from './GuideTransformView';

export interface GuideViewOptions
  extends Pick<GuideCommonViewProps, 'backCloseAble' | 'onEachNodeGuideEnd' | 'onlyConfirmCloseModal'> {
  /** "transform" moves a window over the page; otherwise each element is lifted out of it. */
  focusAnimeType?: 'transform' | (string & {});
}

export const GuideView = ({ focusAnimeType, ...props }: GuideViewOptions & GuideCommonViewProps) =>
  focusAnimeType === 'transform' ? <GuideTransformView {...props} /> : <GuideCommonView {...props} />;
