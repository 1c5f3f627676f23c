/*
 * Draws the loan pages' pictures from two shared shapes, a form with a round badge and a small
 * tile, to which the exported components add a colour and a path.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

const line = { strokeWidth: 4, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none' } as const;

/** An application form with a sign for its state. */
const Form = ({ colour, sign }: { colour: string; sign: string }) => (
  <Svg width={140} height={120} viewBox="0 0 140 120">
    <Rect x={34} y={10} width={66} height={90} rx={6} fill="#FFFFFF" stroke="#CBD3D8" strokeWidth={2} />
    <Path d="M46 30h42M46 44h42M46 58h26" stroke="#DCE2E6" {...line} />
    <Circle cx={96} cy={84} r={24} fill={colour} />
    <Path d={sign} stroke="#FFFFFF" {...line} />
  </Svg>
);

/**
 * The path uses the coordinates of the form's view box, so a sign has to be centred on the badge
 * at 96, 84. These hands start at 71 and go down 13 to meet there.
 */
export const ReviewPicture = () => <Form colour="#61A0F5" sign="M96 71v13l9 6" />;
export const RejectedPicture = () => <Form colour="#F54235" sign="M88 76l16 16M104 76l-16 16" />;

export const QuestionSign = () => (
  <Sign colour="#0DAF52" letter="M10 8.2a2.2 2.2 0 1 1 3 2c-.8.4-1 .9-1 1.7M12 14.6v.1" />
);
export const AnswerSign = () => <Sign colour="#F28A22" letter="M8.5 15L12 7.5l3.5 7.5M9.8 12.4h4.4" />;

const Sign = ({ colour, letter }: { colour: string; letter: string }) => (
  <Svg width={20} height={20} viewBox="2 2 20 20">
    <Rect x={3} y={3} width={18} height={17} rx={4} fill={colour} />
    <Path d={letter} stroke="#FFFFFF" {...line} strokeWidth={1.6} />
  </Svg>
);
