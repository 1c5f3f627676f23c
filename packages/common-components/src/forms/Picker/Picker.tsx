import { Picker as KitPicker } from '@zvrn/sumac/newer';
import type { ComponentProps, ReactNode } from 'react';
import { SheetTrigger } from '../../overlays/SumacPopup/SheetTrigger';
import { wrapKitControl } from '../../theme/wrapKitControl';

export type { PickerItem } from '@zvrn/sumac/newer';

const Wheels = wrapKitControl(KitPicker);

export interface PickerProps extends ComponentProps<typeof Wheels> {
  /** With any value but "bottom", the wheels are part of the page and need no trigger. */
  position?: 'bottom' | (string & {});
  /** A press on it opens the wheels in a bottom sheet. */
  children?: ReactNode;
}

/** Wheels to choose from, in a sheet or in the page. */
export function Picker({ position = 'bottom', children, ...wheels }: PickerProps) {
  if (position !== 'bottom') return <Wheels {...wheels} />;
  return (
    <SheetTrigger trigger={children}>
      {answer => (
        <Wheels
          {...wheels}
          onOk={(...chosen) => answer(() => wheels.onOk?.(...chosen))}
          onDismiss={() => answer(wheels.onDismiss)}
        />
      )}
    </SheetTrigger>
  );
}
