interface ScrollBox {
  setNativeProps: (props: { scrollEnabled: boolean }) => void;
}

/** Keeps a panel from scrolling while a slider's thumb is held, without drawing it anew. */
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
