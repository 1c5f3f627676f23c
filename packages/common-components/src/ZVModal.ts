import { popupCalendarList } from './forms/Calendar/popupCalendar';
import { popupPicker } from './forms/Picker/popupPicker';
import { popup, popupCenter, popupM, popupSimple } from './overlays/popups/popupServices';
import { toast } from './overlays/Toast/toastService';
import { alert, operation, prompt } from './overlays/ZVModal/dialogServices';
import { ModalView } from './overlays/ZVModal/ModalView';
import { popUpAnswerSheet } from './questionnaire/popUpAnswerSheet';

/** The dialog as a component. Its functions open dialogs and sheets from code outside of components. */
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
