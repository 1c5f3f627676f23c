import type { ComponentType } from 'react';
import { PortalHost } from '../portal/Portal';

/** Gives a screen the host in which the kit's pickers and dialogs are drawn. */
export function withModal<Props extends object>(Component: ComponentType<Props>) {
  return function WithModal(props: Props) {
    return (
      <PortalHost>
        <Component {...props} />
      </PortalHost>
    );
  };
}
