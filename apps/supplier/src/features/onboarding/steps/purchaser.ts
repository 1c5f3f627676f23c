/*
 * Confirms the purchaser with two requests in turn: job number against name, then name against
 * phone. The second is sent only if the first agrees, so the user hears of one mistake at a time.
 */
import { tellMistake } from '../../../ui/form/tellMistake';
import { entryNodeService } from '../api';
import { tellFailure } from '../tellFailure';

interface Purchaser {
  purchaserName: string;
  jobNumber: string;
  purchaserPhone: string;
}

/**
 * Finds the platform's purchaser by job number, name and phone. When they don't match it tells the user and
 * returns `undefined`.
 */
export async function findPurchaser({
  purchaserName,
  jobNumber,
  purchaserPhone,
}: Purchaser): Promise<{ purchaserId?: number } | undefined> {
  // Wraps a good answer in an object, so the caller can tell it from the undefined that follows a
  // reported mistake or failure.
  async function ask<Answer>(
    call: Promise<Answer>,
    failed: string,
    judge: (answer: Answer) => string | false,
  ) {
    try {
      const answer = await call;
      const mistake = judge(answer);
      if (!mistake) return { answer };
      tellMistake(mistake, 1);
    } catch (failure) {
      tellFailure(failure, failed);
    }
  }

  const employee = await ask(
    entryNodeService.getZelvoUserByCode(jobNumber),
    '对接人工号验证失败',
    name => (!name || name !== purchaserName) && '请输入正确的对接人姓名和工号',
  );
  if (!employee) return;
  const contact = await ask(
    entryNodeService.checkIsAuthUser({ name: purchaserName, phone: purchaserPhone }),
    '对接人手机号验证失败',
    found => found?.isAuthUser !== true && '请输入正确的采购联系电话,若失败可与对接采购联系处理',
  );
  // A confirmed purchaser without an id still gives an object, not undefined.
  return contact && { purchaserId: contact.answer?.rows?.id };
}
