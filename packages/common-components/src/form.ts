import { Card } from './Card/Card';
import { CheckBox } from './CheckBox/CheckBox';
import { ImageSelect } from './ImageSelect/ImageSelect';
import { LabelTextInput } from './LabelTextInput/LabelTextInput';
import { Selector } from './Selector/Selector';
import { SelectorInput } from './Selector/SelectorInput';
import { TagInput } from './TagInput/TagInput';
import { TagSelect } from './TagSelect/TagSelect';
import { TextArea } from './TextArea/TextArea';
import { TextInput } from './TextInput/TextInput';

/** The form controls by name. Each is a getter: in the app a module runs when it is first used, so only what is drawn. */
export const Form = {
  get Card() {
    return Card;
  },
  get ImageSelect() {
    return ImageSelect;
  },
  get TextArea() {
    return TextArea;
  },
  get Selector() {
    return Selector;
  },
  get SelectorInput() {
    return SelectorInput;
  },
  get TextInput() {
    return TextInput;
  },
  get CheckBox() {
    return CheckBox;
  },
  get LabelTextInput() {
    return LabelTextInput;
  },
  get TagSelect() {
    return TagSelect;
  },
  get TagInput() {
    return TagInput;
  },
};
