/*
 * Answers the two login calls from a fixed table of phone numbers and supplier accounts. A ticket
 * in world.tickets leads to a phone, the phone to its accounts, and a chosen account to a session
 * token. The first call lists the accounts by group, and the second opens a session for one of
 * them. Both throw a Refusal when the ticket is unknown or the phone is refused.
 */
import { Refusal } from './call';
import type { OpenHandlers } from './jsonApis';
import type { World } from './World';

interface Account {
  fSupplier: number;
  fCity: number;
  cityStr: string;
  name: string;
  group: string;
}

const account = (
  fSupplier: number,
  fCity: number,
  cityStr: string,
  name: string,
  group: string,
): Account => ({
  fSupplier,
  fCity,
  cityStr,
  name,
  group,
});

const green = '绿源蔬菜配送有限公司';
const fruit = '果然好水果批发商行';

/** The sample passports; the login dialog lists them. */
const passports: Record<string, Account[] | 'refused'> = {
  '13800000001': [account(7101, 1, '北京', '北京绿源蔬菜配送有限公司', green)],
  '13800000002': [
    account(7201, 1, '北京', '北京绿源蔬菜配送有限公司', green),
    account(7202, 2, '上海', '上海绿源蔬菜配送有限公司', green),
    account(7203, 3, '成都', '成都绿源蔬菜配送有限公司', green),
    account(7301, 1, '北京', '果然好水果批发商行（新发地店）', fruit),
    account(7302, 4, '杭州', '果然好水果批发商行（杭州店）', fruit),
  ],
  '13800000003': 'refused',
  '13800000004': [account(7401, 5, '天津', '天津海河水产有限公司', '海河水产')],
  '13800000005': [account(7501, 6, '广州', '广州南沙禽蛋有限公司', '南沙禽蛋')],
};

/** 1 is the administrator. */
const roles: Record<number, string> = { 1: '管理员', 2: '业务员' };
/** The users who may not change anything that affects payments. */
const salesmen = ['13800000004'];

/**
 * A phone missing from the table gets an empty list, so it sees no groups and login refuses it
 * with 8101. A 'refused' phone fails at once with 8100.
 */
function accountsOf(phone: string): Account[] {
  const accounts = passports[phone] ?? [];
  if (accounts === 'refused') throw new Refusal('该账号未开通供应商权限，请联系采购', 8100);
  return accounts;
}

/** The account to which a passport in the page's address signs in. */
export function firstAccountOf(phone: string): number | undefined {
  // Unlike accountsOf, this does not throw: an unknown phone and a 'refused' one both give
  // undefined.
  const accounts = passports[phone];
  return Array.isArray(accounts) ? accounts[0]?.fSupplier : undefined;
}

function passportOf(world: World, ticket: unknown) {
  const passport = world.tickets.get(String(ticket));
  if (!passport) throw new Refusal('登录已过期，请重新登录', 8014);
  return passport;
}

const roleOf = (phone: string) => (salesmen.includes(phone) ? 2 : 1);

/**
 * Several values are derived from the account and the phone: account 7201 of 13800000002 gets
 * fSupplierBasic 72, supplierNo GYS7201 and passportId 2.
 */
const supplierInfo = (found: Account, phone: string) => ({
  id: found.fSupplier,
  cityId: found.fCity,
  cityName: found.cityStr,
  name: found.name,
  passportId: Number(phone.slice(-4)),
  passportPhone: phone,
  fSupplierBasic: Math.floor(found.fSupplier / 100),
  supplierNo: `GYS${found.fSupplier}`,
  sourceFromStr: '自营采购',
  sourceFrom: 1,
  // An account of type 1 can read its bills, but not answer them.
  supplierType: found.fSupplier === 7201 ? 1 : 2,
  roleId: roleOf(phone),
  role: roles[roleOf(phone)],
  phone,
  // Since the spring of 2024.
  applyTime: 1_711_929_600 + found.fSupplier * 60,
  isCorporationSup: 0,
});

/** Turns passport tickets into supplier sessions. */
export const sessionCalls: OpenHandlers = {
  '/login/getSupInfoByPassport': (world, { ticket }) => {
    const accounts = accountsOf(passportOf(world, ticket).phone);
    // The set keeps the order of first appearance. 13800000002 yields two groups, with three and
    // two accounts.
    const groups = new Set(accounts.map(({ group }) => group));
    return [...groups].map(name => ({
      name,
      supList: accounts
        .filter(({ group }) => group === name)
        .map(({ fSupplier, fCity, cityStr }) => ({ fSupplier, fCity, cityStr })),
    }));
  },
  '/login/login': (world, { ticket, supplierId }) => {
    const passport = passportOf(world, ticket);
    // The account must be among the phone's own, or one passport could open another supplier's
    // session. Number lets the id arrive as text.
    const found = accountsOf(passport.phone).find(({ fSupplier }) => fSupplier === Number(supplierId));
    if (!found) throw new Refusal('该账号无权登录此供应商', 8101);
    const { token } = world.openSession(passport, found.fSupplier);
    return { token, supInfo: supplierInfo(found, passport.phone) };
  },
};
