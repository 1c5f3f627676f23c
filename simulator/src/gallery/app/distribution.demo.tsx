/*
 * Runs the distribution cells and their three dialogs on sample lines, with no server call of its
 * own. A tap in a cell reaches Demo through a callback, which either opens a dialog through its
 * ref or writes down what was called. The dialogs report back the same way, so the text under the
 * list shows the latest callback with its arguments.
 */
import { useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import {
  ConfirmModal,
  type ConfirmModalHandle,
} from '../../../../apps/supplier/src/features/distribution/ConfirmModal';
import {
  actions,
  DistributionCell,
} from '../../../../apps/supplier/src/features/distribution/DistributionCell';
import {
  InputModal,
  type InputModalHandle,
} from '../../../../apps/supplier/src/features/distribution/InputModal';
import { sampleLine } from '../../../../apps/supplier/src/features/distribution/testing';
import {
  VerificationCodeModal,
  type VerificationCodeModalHandle,
} from '../../../../apps/supplier/src/features/distribution/VerificationCodeModal';
import { Button } from '../../../../apps/supplier/src/ui/Button';
import type { GalleryEntry } from '../entry';

/**
 * The first line is sampleLine's default; the others override just the fields that put a cell into
 * another state.
 */
const lines = [
  sampleLine(),
  sampleLine({ status: '1', distributeWeight: 38.5, mallContractId: 640 }),
  sampleLine({ orderStatus: 24, status: '2', distributeWeight: 40 }),
  sampleLine({ orderStatus: 22 }),
];

function Demo() {
  // The dialogs are opened by calling showModal on a handle, not by a visible prop. The refs are
  // null until the dialogs mount, hence the optional calls.
  const confirm = useRef<ConfirmModalHandle>(null);
  const code = useRef<VerificationCodeModalHandle>(null);
  const input = useRef<InputModalHandle>(null);
  const [told, setTold] = useState('');
  return (
    <ScrollView>
      {lines.map((line, index) => (
        <DistributionCell
          key={index}
          row={line}
          goToDetail={({ orderId }) => setTold(`goToDetail ${orderId}`)}
          btnClick={(row, kind) => {
            // The tapped row goes along to the dialog, as one dialog serves all four cells. Kinds
            // other than these two open nothing and are written out as text.
            if (kind === actions.confirmArrival) confirm.current?.showModal(row);
            else if (kind === actions.checkCode) code.current?.showModal(row);
            else setTold(`btnClick ${kind}`);
          }}
        />
      ))}
      <Button
        title="InputModal"
        containerStyle={{ height: 48 }}
        onPress={() => input.current?.showModal(sampleLine(), '-')}
      />
      <Text style={{ textAlign: 'center' }}>{told}</Text>
      <ConfirmModal
        ref={confirm}
        orderStatus={23}
        confirmBtnClick={(_line, num) => setTold(`confirmBtnClick ${num}`)}
      />
      <VerificationCodeModal
        ref={code}
        maxLength={6}
        checkOmcVerifyCode={async ({ verifyCode }) => setTold(`checkOmcVerifyCode ${verifyCode}`)}
      />
      <InputModal ref={input} submit={(id, quantity) => setTold(`submit ${id} ${quantity}`)} />
    </ScrollView>
  );
}

export default {
  name: 'DistributionCell, ConfirmModal, VerificationCodeModal, InputModal',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
