import { Portal, type PortalKey } from '../overlays/Portal/Portal';
import { GuideView, type GuideViewOptions } from './GuideView';
import type { GuideNode } from './guideNode';
import { pickSteps, type StepOptions } from './pickSteps';

export interface GuideOptions extends StepOptions, GuideViewOptions {
  /** Not called when the page changes under the guide. */
  onGuideEnd?: (steps: GuideNode[]) => void;
}

/** Keeps the registered elements, and guides the user through those of the current page. */
class GuideManager {
  _maxKey = 0;
  _curGuidePage = '';
  _isGuiding = false;
  _curPortalKey: PortalKey = -1;
  guideNode: { [key: number]: GuideNode } = {};
  /** The call of `startGuide` that is still looking for its elements. */
  private starting?: object;

  get guideNodeListAll(): GuideNode[] {
    return Object.values(this.guideNode);
  }

  /** Returns a function that removes the element again. */
  addElement(node: GuideNode): () => void {
    this._maxKey += 1;
    const key = this._maxKey;
    if (this._curGuidePage && !node.guidePage) node.guidePage = this._curGuidePage;
    this.guideNode[key] = node;
    return () => this.dispose(key);
  }

  dispose(key: number): void {
    delete this.guideNode[key];
  }

  /** A guide ends when its page changes. */
  updateCurGuidePage(page: string): void {
    if (page !== this._curGuidePage) {
      this.starting = undefined;
      if (this._isGuiding) this.endGuide();
    }
    this._curGuidePage = page;
  }

  /** Starts a guide through the elements that match the filters, unless another one is running. */
  async startGuide(options: GuideOptions = {}): Promise<void> {
    if (this._isGuiding || this.starting) return;
    const start = {};
    this.starting = start;
    try {
      const nodes = this.guideNodeListAll.filter(node => node.guidePage === this._curGuidePage);
      const steps = await pickSteps(nodes, options);
      if (this.starting === start && steps.length > 0) this.show(steps, options);
    } finally {
      if (this.starting === start) this.starting = undefined;
    }
  }

  private show(steps: GuideNode[], options: GuideOptions) {
    const { focusAnimeType, backCloseAble, onEachNodeGuideEnd, onlyConfirmCloseModal, onGuideEnd } = options;
    const onClose = () => {
      this.endGuide();
      onGuideEnd?.(steps);
    };
    this._curPortalKey = Portal.add(
      <GuideView
        guideNodeList={steps}
        {...{ focusAnimeType, backCloseAble, onEachNodeGuideEnd, onlyConfirmCloseModal, onClose }}
      />,
    );
    // Without a `Portal`, nothing is shown, and the guide would never end.
    this._isGuiding = this._curPortalKey !== -1;
  }

  private endGuide() {
    this._isGuiding = false;
    Portal.remove(this._curPortalKey);
  }
}

export const guideManager = new GuideManager();
