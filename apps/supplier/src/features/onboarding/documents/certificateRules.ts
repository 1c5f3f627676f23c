/*
 * Ties each kind of picture to the instructions and the sample drawing for it. A kind's number
 * from `certificatePicTypes` is the key into `certificateRules`, and `rule` turns a drawing and
 * its lines of text into a `Requirement`. The table is built once, when the module loads.
 */
import type { ReactElement } from 'react';
import { samples } from './samples';

/** The kinds of pictures that an application holds. */
export const certificatePicTypes = {
  yingyezhizhao: 1,
  nashuirenzhengjian: 2,
  shenfenzhengzhengmian: 3,
  shenfenzhengfanmian: 4,
  kaihuxukezheng: 5,
  huzhaozhaopian: 6,
  gangaotongxingzhengzhengmian: 7,
  gangaotongxingzhengfanmian: 8,
  taiwantongxingzhengzhengmian: 9,
  taiwangtongxingzhengfanmian: 10,
  hukoubenbenrenye: 11,
  linshishenfenzhengzhengmian: 12,
  linshishenfenzhengfanmian: 13,
} as const;

/**
 * The union of the numbers 1 to 13; `as const` keeps them from widening to `number`.
 */
export type PictureKind = (typeof certificatePicTypes)[keyof typeof certificatePicTypes];

/** What a picture must show, and an example of it. */
export interface Requirement {
  desc: string;
  img: ReactElement;
}

/**
 * Puts a line break between the lines and none at the end.
 */
const rule = (img: ReactElement, ...lines: string[]): Requirement => ({ desc: lines.join('\n'), img });

const otherDocument = '可使其他有效证件';
const complete = '证件信息需完整清晰';
const longEnough = '剩余有效期需大于60天';
const stamped = '复印件需加盖公章';
const withEmblem = '需文字清晰、边框完整、漏出国徽';
const permitFront = ['请拍摄通行证正面', complete, otherDocument];
const permitBack = ['请拍摄通行证反面', longEnough, complete];

/**
 * The type demands an entry for every kind, but can't tell whether a number has the right sample,
 * so keep the keys in step with `certificatePicTypes`. Kind 8, for example, pairs `hongKongBack`
 * with the three lines of `permitBack`.
 */
export const certificateRules: Record<PictureKind, Requirement> = {
  1: rule(samples.businessLicence, '只支持三证合一的营业执照', longEnough, withEmblem, stamped),
  2: rule(samples.taxpayerQuery, '在税务局官网上查询结果的截图', '需文字清晰，边框完整', '复印件需加盖印章'),
  3: rule(samples.identityFront, '请拍摄人像面的身份证', '身份证信息需完整清晰', otherDocument),
  4: rule(samples.identityBack, '请拍摄国徽面的身份证', longEnough, '身份证信息需完整清晰'),
  5: rule(samples.accountPermit, '仅支持对公许可证', withEmblem, stamped),
  6: rule(samples.passport, '请拍摄护照(个人照片页)', '护照信息需完整清晰', otherDocument),
  7: rule(samples.hongKongFront, ...permitFront),
  8: rule(samples.hongKongBack, ...permitBack),
  9: rule(samples.taiwanFront, ...permitFront),
  10: rule(samples.taiwanBack, ...permitBack),
  11: rule(samples.household, '请拍摄户口簿(本人页)', complete, otherDocument),
  12: rule(samples.temporaryFront, '请拍摄身份证正面照', complete, otherDocument),
  13: rule(samples.temporaryBack, '请拍摄身份证反面照', longEnough, complete),
};

/** Each business class needs its own certificates, so this rule is a general one. */
export const classCertificateRule = rule(
  samples.foodLicence,
  '1.不同的经营分类需上传相对应的经营许可证件',
  '2.剩余有效期需大于60天',
  '3.需文字清晰，边框完整',
);
