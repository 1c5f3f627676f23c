import { popupCalendarList } from '../Calendar/popupCalendar';
import { popupPicker } from '../Picker/popupPicker';
import { popup, popupCenter, popupM, popupSimple } from '../popups/popupServices';
import { popUpAnswerSheet } from '../questionnaire/popUpAnswerSheet';
import { toast } from '../Toast/toastService';
import { alert, operation, prompt } from './dialogServices';
import { ModalView } from './ModalView';

/** A dialog card or sheet as a component, and all that plain code can open. */
export const ZVModal = Object.assign(ModalView, {
  alert,
  prompt,
  operation,
  popup,
  popupM,
  popupCenter,
  popupSimple,
  popUpAnswerSheet,
  toast,
  popupCalendarList,
  popupPicker,
});
