interface ScrollBox {
  setNativeProps: (props: { scrollEnabled: boolean }) => void;
}

/** Stops a panel from scrolling while the user drags a slider, without a new render. */
export class SeekBarUtils {
  boxRef: ScrollBox | null = null;

  updateBoxRef = (box: object | null) => {
    this.boxRef = box as ScrollBox | null;
  };
  setScrollNotEnable = () => this.boxRef?.setNativeProps({ scrollEnabled: false });
  setScrollEnable = () => this.boxRef?.setNativeProps({ scrollEnabled: true });
}

/** One panel is open at a time. */
export const filterSeekBarUtils = new SeekBarUtils();
