/*
 * Tests the application's store against server answers given by path, without any screen. The
 * cases cover what is derived from the chosen classes, how empty values and a reset are stored,
 * when loaded lists are ignored, and which fields are sent. Most of them start from storeWith,
 * which loads the lists and sets the supplier type.
 */
import { turnPage } from '../../core/server/telling';
import { answerServers } from '../../core/server/testing';
import { EntryStore } from './EntryStore';

jest.mock('../../core/server/clients');

const licence = (type: number, name: string) => ({ type, name });
/**
 * The outer keys are second-level classes and the inner ones supplier types. Type 12 occurs under
 * two classes with different names, and class 13 has no rules for any supplier type.
 */
const config = {
  license: {
    11: {
      wholesalers: [licence(12, '食品经营许可证'), null, licence(3, '卫生许可证')],
      brands: [licence(5, '商标')],
    },
    12: { wholesalers: [licence(12, '食品经营许可证（新版）')] },
    13: {},
  },
};
const vegetables = { class1Id: 1, class1Name: '蔬菜', class2Ids: ['11', '12'] };

/**
 * Loads the lists first and then sets the type; leaving out the type stores undefined, as before
 * the user has chosen.
 */
async function storeWith(supplierType?: number) {
  answerServers({ '/entry/class12': [{ id: 1, name: '蔬菜' }], '/entry/qualificationConfig': config });
  const store = new EntryStore();
  await store.fetchClassification();
  store.syncBasicInfo({ supplierType });
  return store;
}

test('the chosen classes ask for each certificate once, in the order of the types', async () => {
  const store = await storeWith(7);
  store.syncClassSelectionState([
    vegetables,
    // A class without rules needs no certificate and doesn't change the others' certificates.
    { class1Id: 2, class1Name: '水果', class2Ids: ['13', '99'] },
    { class1Id: 3, class1Name: '粮油', class2Ids: [] },
  ]);
  // The picture and the last day come in separate calls, and the second must keep what the first
  // stored.
  store.syncClassCertificatePic(12, 'fid-12');
  store.syncClassCertificateEndTime(12, 1000);
  expect(store.requiredQualifications).toEqual([
    { type: '3', name: '卫生许可证' },
    { type: '12', name: '食品经营许可证（新版）', pic: 'fid-12', endTime: 1000 },
  ]);
  // The third class has no second-level classes and gives an empty text, but join still puts a
  // separator before it. That is why the string ends with '\r'.
  expect(store.selectedClassString).toBe('蔬菜(2个二级分类)\r水果(2个二级分类)\r');
});

// Type 21 gets the one certificate that class 11 lists for brands. Type 23 is known but has no
// rules here, which gives an empty list. Type 8 is unknown, which gives undefined instead.
test.each([
  [21, 'brands', [{ type: '5', name: '商标' }]],
  [23, 'agent', []],
  [8, undefined, undefined],
])('a supplier of type %j is called %j', async (supplierType, key, required) => {
  const store = await storeWith(supplierType);
  store.syncClassSelectionState([vegetables]);
  expect([store.supplierTypeKey, store.requiredQualifications]).toEqual([key, required]);
});

test('an empty capital or day doesn’t replace the stored one; a reset sets 0', () => {
  const store = new EntryStore();
  store.syncBusinessLicenseInfo({ registeredCapital: '80', registrationDate: '2020-3-5' });
  store.syncBusinessLicenseInfo({ registeredCapital: '', registrationDate: '' });
  expect([store.registeredCapital, store.registrationDate]).toEqual(['80', '2020-3-5']);
  store.reset();
  expect([store.registeredCapital, store.registrationDate]).toEqual(['0', '']);
});

// The classes do load here, as an empty list, but the other request is refused. One stored class
// must remain, which shows that nothing is written before both answers are in.
test('when one of the two lists fails to load, both stay as they were', async () => {
  const store = await storeWith(7);
  answerServers({
    '/entry/class12': [],
    '/entry/qualificationConfig': () => {
      throw { ret: 0, error: { message: '配置暂不可用' } };
    },
  });
  await expect(store.fetchClassification()).rejects.toMatchObject({ ret: 0 });
  expect([store.businessClasses.length, store.qualificationConfig]).toEqual([1, config]);
});

test('answers that come after the user has left the page are ignored', async () => {
  const store = await storeWith(7);
  answerServers({ '/entry/class12': [], '/entry/qualificationConfig': {} });
  // Not awaited yet: the call has already noted its page when turnPage runs, and its answers
  // arrive afterwards.
  const loading = store.fetchClassification();
  turnPage();
  await loading;
  expect([store.businessClasses.length, store.qualificationConfig]).toEqual([1, config]);
});

// A value of 0 marks a document with a fixed term, whose two days are then sent. With both at 1 no
// days are sent, though the store holds all four.
test.each([
  [{ bizIsEffective: 1, idCardIsEffective: 1 }, []],
  [{ bizIsEffective: 0, idCardIsEffective: 1 }, ['bizStartTime', 'bizEndTime']],
  [{ bizIsEffective: 1, idCardIsEffective: 0 }, ['idCardEndTime', 'idCardStartTime']],
])('an application with %j sends the days %j after its 28 other fields', async (terms, days) => {
  const calls = answerServers({ '/entry': null });
  const store = new EntryStore();
  store.syncBasicInfo({ supplierType: 7, email: '', passportPhone: '13900000000' });
  store.syncBusinessLicenseInfo({
    ...terms,
    name: '绿源',
    bizStartTime: 1,
    bizEndTime: 2,
    registeredCapital: '80',
  });
  store.syncLegalPersonInfo({ ...terms, idCardStartTime: 3, idCardEndTime: 4 });
  store.syncClassCertificatePic(12, 'fid-12');
  await store.submission();
  // Takes out the path, which belongs to the recorded call and not to the application.
  const { path: _, ...sent } = calls[0]!;
  // The 28 includes fields that were never filled in, since submissionOf sets a key for each of
  // them. The capital and certificate 12 aren't among its fields and so don't raise the count.
  expect(Object.keys(sent)).toHaveLength(28 + days.length);
  expect(Object.keys(sent).slice(28)).toEqual(days);
  expect(sent).toMatchObject({ supplierType: 7, email: '', name: '绿源', passportPhone: '13900000000' });
  expect(store.basicInfo.supplierType).toBe(7);
});
