/*
 * Gathers ten form controls in one object, so that callers can write `Form.Card`. Loading a
 * control late also needs a build that moves each import to the place of its use, because plain ES
 * imports run before this module's own code.
 */
import { Card } from './forms/Card/Card';
import { CheckBox } from './forms/CheckBox/CheckBox';
import { ImageSelect } from './forms/ImageSelect/ImageSelect';
import { LabelTextInput } from './forms/LabelTextInput/LabelTextInput';
import { Selector } from './forms/Selector/Selector';
import { SelectorInput } from './forms/Selector/SelectorInput';
import { TagInput } from './forms/TagInput/TagInput';
import { TagSelect } from './forms/TagSelect/TagSelect';
import { TextArea } from './forms/TextArea/TextArea';
import { TextInput } from './forms/TextInput/TextInput';

/**
 * The form controls by name. They are getters, so that a control's module runs only when it is first used.
 */
export const Form = {
  // A plain property would read the import while the object is being built, and so load every
  // control at once.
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
