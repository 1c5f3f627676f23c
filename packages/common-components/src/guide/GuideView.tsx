import { GuideCommonView, type GuideCommonViewProps } from './GuideCommonView';
import { GuideTransformView } from './GuideTransformView';

export interface GuideViewOptions
  extends Pick<GuideCommonViewProps, 'backCloseAble' | 'onEachNodeGuideEnd' | 'onlyConfirmCloseModal'> {
  /** "transform" moves a window over the page. Otherwise a copy of each element is shown above it. */
  focusAnimeType?: 'transform' | (string & {});
}

export const GuideView = ({ focusAnimeType, ...props }: GuideViewOptions & GuideCommonViewProps) =>
  focusAnimeType === 'transform' ? <GuideTransformView {...props} /> : <GuideCommonView {...props} />;
