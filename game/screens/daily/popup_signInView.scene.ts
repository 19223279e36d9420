// A gift for every day on which the player comes. What each day brings is written by the popup.

import { rect } from '../../../art/draw.ts';
import { drawing, drawUi, LIP, person, UI } from '../../../art/index.ts';
import { block, screen } from '../../../workshop/kit/interface.ts';
import { group, type Place, picture, type Thing, words } from '../../../workshop/kit/scene.ts';

/**
 * Lays out seven day cards in a row of four and a row of three, then the collect button with its
 * "done" twin in one block, then a button for gift codes. Every card already contains each icon,
 * mark and tag it may need. popup_signInView.ts finds them by name, switches them on or off and
 * writes lbCount, so a name changed here must be changed there too.
 */
const { act, also, popup } = screen('popup_signInView');

/**
 * All four are put at the same spot on the card, so no more than one may be active at a time. The
 * keys become the names of the child nodes.
 */
const ICONS = {
  iconKey: 'icon:old-key',
  iconTip: 'icon:light-bulb',
  iconTime: 'icon:hourglass-done',
  iconLast: 'icon:trophy',
} as const;
const [SMALL, LARGE] = [146, 174];
const LIP_HEIGHT = 34;

const plate = (color: string) =>
  drawing(
    () => rect(0, 0, 92, 38, color, 19),
    () => ({ x: 0, y: 0, width: 92, height: 38 }),
  );

/**
 * Everything scales with size: the tag of a 146 card sits at 146 / 2 + 14 = 87, that of a 174 card
 * at 101. What marks today or a collected day starts hidden.
 */
const day = (number: number, size: number, place: Place): Thing => {
  const card = (chosen: boolean) => drawUi('card', size, size + LIP_HEIGHT, { chosen });
  const tag = (color: string, look: Place = {}) =>
    picture(
      plate(color),
      { at: [0, size / 2 + 14], ...look },
      { words: words(`第${number}天`, { letters: 22, color: UI.paper }, { at: [0, 0] }) },
    );
  return group(
    {
      card: picture(card(false), { at: [0, 0] }),
      nowNode: picture(card(true), { at: [0, 0], hidden: true }),
      ...Object.fromEntries(
        Object.entries(ICONS).map(([name, icon]) => [name, picture(icon, { at: [0, size * 0.2], size: size * 0.38 })]),
      ),
      lbCount: words(
        '',
        { letters: 28, lineHeight: 30, color: UI.soft },
        { at: [0, -size * 0.22], size: [size - 54, 54] },
      ),
      imgLockNode: picture(card(false), { at: [0, 0], hidden: true }),
      imgDoneNode: picture(drawUi('right'), { at: [0, 6], size: size * 0.56, hidden: true }),
      tag: tag(UI.soft),
      nowTag: tag(LIP.primary, { hidden: true }),
    },
    { name: `${number}`, size: [size, size + LIP_HEIGHT], ...place },
  );
};

/**
 * Subtracting half of the last index centres a row: four cards stand at -237, -79, 79 and 237,
 * three at -198, 0 and 198.
 */
const [FIRST_ROW, SECOND_ROW] = [4, 3];
const days = [
  ...Array.from({ length: FIRST_ROW }, (_, i) => day(i + 1, SMALL, { at: [(i - 1.5) * 158, 126] })),
  ...Array.from({ length: SECOND_ROW }, (_, i) => day(i + 1 + FIRST_ROW, LARGE, { at: [(i - 1) * 198, -112] })),
];

/**
 * The order of the slots counts: the popup takes a child's position in signInNode plus one as its
 * day, not its name.
 */
export default popup({
  title: '每日签到',
  width: 690,
  gap: 34,
  festive: true,
  close: 'btnClick_close',
  guests: [{ who: person('woman', { mood: 'joy', acts: { animation: 'happy' } }), scale: 0.95 }],
  blocks: [
    block(432, { signInNode: group(Object.fromEntries(days.map((slot, i) => [`day${i + 1}`, slot]))) }),
    block(104, {
      ...act('btnGet', 'primary', '签到领奖', 'btnClick_get').parts,
      ...act('btnGetDone', 'quiet', '明天再来', 'btnClick_getDone').parts,
    }),
    also('btnExchange', 'secondary', '我有礼包码', 'btnClick_exchange'),
  ],
});
