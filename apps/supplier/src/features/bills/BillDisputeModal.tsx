import { shortToast } from '@zv/toasts';
import { type Ref, useImperativeHandle, useState } from 'react';
import { TextPanel } from '../../ui/overlays/TextPanel';

export interface BillDisputeModalHandle {
  showModal: () => void;
  closeModal: () => void;
}

interface Props {
  ref?: Ref<BillDisputeModalHandle>;
  placeholder: string;
  /** Called with the text. The panel stays open until its owner closes it. */
  submitInfo: (text: string) => void;
}

const longest = 50;

/** Asks why the supplier disputes a bill, in up to 50 characters. */
export function BillDisputeModal({ ref, placeholder, submitInfo }: Props) {
  const [visible, setVisible] = useState(false);
  const closeModal = () => setVisible(false);
  useImperativeHandle(ref, () => ({ showModal: () => setVisible(true), closeModal }), []);
  function confirm(text: string) {
    if (text.length > longest) shortToast('异议内容最多50字', { duration: 1000 });
    else submitInfo(text);
  }
  return (
    <TextPanel
      visible={visible}
      placeholder={placeholder}
      longest={longest}
      onCancel={closeModal}
      onConfirm={confirm}
    />
  );
}
