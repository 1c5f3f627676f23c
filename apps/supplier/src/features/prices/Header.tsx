import { SwitchButtons } from '../../ui/SwitchButtons';
import type { Online } from './api';

interface Props {
  isOnline: Online;
  /** Called on every press, also on the chosen button. */
  isOnlineChange: (isOnline: Online) => void;
}

const values: Online[] = [1, 0];

/** Chooses between the goods on sale and the others. */
export const Header = ({ isOnline, isOnlineChange }: Props) => (
  <SwitchButtons
    labels={['已上线', '未上线']}
    active={values.indexOf(isOnline)}
    onPress={index => isOnlineChange(values[index]!)}
  />
);
