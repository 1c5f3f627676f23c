/*
 * Draws the sample documents as SVG. Plain functions, not components, return the layouts that
 * several documents have in common, while the taxpayer query, the passport and the household page
 * are drawn in place. Coordinates are in the units of the sheet's 260 by 154 view box, so a
 * drawing scales with the box that shows it. `samples` calls the functions while the module loads,
 * so they and the constants must stand above it.
 */
import { Path, Rect } from 'react-native-svg';
import { Emblem, Lines, Portrait, Seal, Sheet, Words } from './drawing';

/**
 * The default look of a certificate, used for the business licence. It is spread into `Sheet`, so
 * its keys must be named like that component's props. A look given instead must bring both
 * colours, since nothing is merged with this one. Without `isCard` the sheet also gets its inner
 * border, in the same `colour`.
 */
const gold = { ground: '#FFFCF1', colour: '#D9BE7C' };

/** A certificate of an authority: emblem, title, text and seal. */
const certificate = (title: string, look = gold) => (
  <Sheet {...look}>
    <Emblem x={130} y={30} />
    <Words x={130} y={60} size={15}>
      {title}
    </Words>
    <Lines x={32} y={78} widths={[118, 104, 122, 90, 108]} />
    <Rect
      x={188}
      y={74}
      width={28}
      height={28}
      fill="none"
      stroke="#4A5258"
      strokeWidth={3}
      strokeDasharray="4 3"
    />
    <Seal x={202} y={122} />
  </Sheet>
);

/** The side of a card with the holder's picture at the right. */
const identityCard = (ground: string, note?: string) => (
  <Sheet ground={ground} colour="#A9C4D3" isCard>
    {['姓名', '性别', '出生', '住址'].map((label, at) => (
      <Words key={label} x={22} y={36 + at * 20} size={8} fill="#4387AB" isStart>
        {label}
      </Words>
    ))}
    <Lines x={50} y={33} widths={[44, 26, 74, 96]} step={20} />
    <Portrait x={180} y={26} />
    <Words x={22} y={134} size={8} fill="#4387AB" isStart>
      公民身份号码
    </Words>
    <Lines x={88} y={131} widths={[140]} colour="#7D8A92" />
    {note ? (
      <Words x={130} y={114} size={9}>
        {note}
      </Words>
    ) : null}
  </Sheet>
);

/** The side with the emblem. */
const emblemSide = (ground: string, title: string) => (
  <Sheet ground={ground} colour="#A9C4D3" isCard>
    <Emblem x={46} y={46} radius={20} />
    <Words x={160} y={42} size={12}>
      中华人民共和国
    </Words>
    <Words x={160} y={66} size={16}>
      {title}
    </Words>
    <Words x={48} y={110} size={8} isStart>
      签发机关
    </Words>
    <Words x={48} y={130} size={8} isStart>
      有效期限
    </Words>
    <Lines x={92} y={107} widths={[84, 112]} step={20} colour="#7D8A92" />
  </Sheet>
);

/**
 * The two long lines at the foot of the passport and the permit backs, at y 124 and 135. From x 24
 * they run to 236, which leaves 24 on either side of the 260. One element can serve several
 * drawings, since React elements aren't changed after they are made.
 */
const machineLines = <Lines x={24} y={124} widths={[212, 212]} step={11} colour="#7D8A92" />;

/** The front of a travel permit, with the holder's picture at the left. */
const permitFront = (ground: string, title: string) => (
  <Sheet ground={ground} colour="#9FB4C4" isCard>
    <Words x={130} y={28} size={11}>
      {title}
    </Words>
    <Portrait x={22} y={42} />
    <Lines x={92} y={52} widths={[70, 110, 92, 128]} step={16} />
    <Lines x={92} y={126} widths={[144]} colour="#7D8A92" />
  </Sheet>
);

/**
 * Has no portrait, so the text can start at x 24. Its lines lie at y 50, 66 and 82, well clear of
 * the machine lines that begin at 124.
 */
const permitBack = (ground: string, title: string) => (
  <Sheet ground={ground} colour="#9FB4C4" isCard>
    <Words x={130} y={30} size={11}>
      {title}
    </Words>
    <Lines x={24} y={50} widths={[150, 190, 120]} step={16} />
    {machineLines}
  </Sheet>
);

/**
 * Front and back of a permit take the same constant, so their titles can't differ. Its eleven
 * characters at size 11 need about 121 units, centred on x 130.
 */
const hongKong = '港澳居民来往内地通行证';
const taiwan = '台湾居民来往大陆通行证';

/** Drawn samples of the documents that an applicant photographs. */
export const samples = {
  businessLicence: certificate('营业执照'),
  foodLicence: certificate('食品经营许可证', { ground: '#F4FAFF', colour: '#8DB9DA' }),
  accountPermit: certificate('开户许可证', { ground: '#F5FBF4', colour: '#9CC79A' }),
  taxpayerQuery: (
    <Sheet ground="#FFFFFF" colour="#C9D2D8" isCard>
      <Path d="M16 6h228a10 10 0 0 1 10 10v16H6V16A10 10 0 0 1 16 6z" fill="#2F7FC1" />
      <Words x={130} y={24} size={11} fill="#FFFFFF">
        一般纳税人资格查询
      </Words>
      <Path d="M20 46h220v66H20zM20 68h220M20 90h220M96 46v66" fill="none" stroke="#C9D2D8" />
      {['纳税人识别号', '纳税人名称', '资格类型'].map((label, at) => (
        <Words key={label} x={58} y={61 + at * 22} size={9}>
          {label}
        </Words>
      ))}
      <Lines x={108} y={57} widths={[112, 92]} step={22} />
      <Words x={106} y={105} size={9} isStart>
        增值税一般纳税人
      </Words>
      <Seal x={212} y={122} />
    </Sheet>
  ),
  identityFront: identityCard('#EFF7FB'),
  identityBack: emblemSide('#EFF7FB', '居民身份证'),
  temporaryFront: identityCard('#F7F7F2', '临时'),
  temporaryBack: emblemSide('#F7F7F2', '临时居民身份证'),
  passport: (
    <Sheet ground="#F8F3F8" colour="#BFA5BF" isCard>
      <Words x={164} y={28} size={11}>
        护照 PASSPORT
      </Words>
      <Portrait x={22} y={36} />
      <Lines x={92} y={46} widths={[60, 118, 84, 130]} step={16} />
      {machineLines}
    </Sheet>
  ),
  hongKongFront: permitFront('#EEF5FA', hongKong),
  hongKongBack: permitBack('#EEF5FA', hongKong),
  taiwanFront: permitFront('#EFF8F3', taiwan),
  taiwanBack: permitBack('#EFF8F3', taiwan),
  household: (
    <Sheet ground="#FFFDF8" colour="#C8A98E">
      <Words x={130} y={30} size={12}>
        常住人口登记卡
      </Words>
      <Path
        d="M22 40h216v90H22zM22 58h216M22 76h216M22 94h216M22 112h216M70 40v90M130 40v72M178 40v72"
        fill="none"
        stroke="#C8A98E"
      />
      {['姓名', '性别', '籍贯', '身份证号', '住址'].map((label, at) => (
        <Words key={label} x={46} y={52 + at * 18} size={8}>
          {label}
        </Words>
      ))}
      <Lines x={78} y={50} widths={[40, 28, 42]} step={18} />
      <Seal x={212} y={118} />
    </Sheet>
  ),
};
