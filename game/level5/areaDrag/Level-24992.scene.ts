// The best barber of the street has the worst hair in it, and had one customer, yesterday. That boy wears a bowl since, his
// hair lies on the ground, and his mother waits until he has it back. He can only be cut by the man in his mirror, who wants to be paid.

import type { Hex } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, collage, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

const hidden = true;
/**
 * Floor lines that things stand on, where a larger y is higher: once the fire is lit under it, the
 * kettle moves up from FRONT by 52, to -393.
 */
const [BACK, FRONT] = [-248, -445];

/** With so much hair one can't tell otherwise. */
const beard = { look: 'moustache', color: 'black' } as const;
/**
 * He is bald underneath, because his hair comes from two slots bound to spot 8: the tangled one
 * shows at first, the slick one starts hidden. The reflection changes with the same purchase, so
 * keep this look in step with image().
 */
const barber = person('man', {
  hair: 'none',
  wears: 'casual',
  color: 'white',
  mood: 'shy',
  slots: {
    before_8: { hair: 'tangled', color: 'black' },
    after_8: { hair: 'slick', color: 'black', hidden },
    beard,
    scissors: { icon: 'scissors', at: 'handRight', size: 80 },
  },
  acts: {
    at_8: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'bow', mood: 'shy' },
  },
});
/** The man after he has done it himself. */
const botched = person('man', {
  hair: 'tuft',
  wears: 'casual',
  color: 'white',
  mood: 'cry',
  slots: { beard, scissors: { icon: 'scissors', at: 'handRight', size: 80 } },
  acts: { at_9: { motion: 'still', mood: 'cry' } },
});
/**
 * Five strands in steps of 12 across and 4 in height, so x runs from -24 to 24 and y from 0 to 16.
 * The angles rise by 25 up to 125, and the last drops back to 90, which breaks up the fan.
 */
const locks = collage(
  ...[50, 75, 100, 125, 90].map(
    (angle, i) => [drawProp('strands', { color: '#8a5a3c' }), (i - 2) * 12, i * 4, 90, angle] as const,
  ),
);
/**
 * The same man in the glass, so he shares beard and clothes and holds the scissors in the other
 * hand. Spot 8 starts with image(false), tangled and bored, and swaps in image(true), slick and
 * smug. The slots bound to spot 9 are for the losing end: the tuft that starts hidden here is the
 * hair that botched wears, so glass and man agree.
 */
const image = (tidy: boolean) =>
  person('man', {
    hair: 'none',
    wears: 'casual',
    color: 'white',
    mood: tidy ? 'smug' : 'bored',
    slots: {
      before_9: { hair: tidy ? 'slick' : 'tangled', color: 'black' },
      after_9: { hair: 'tuft', color: 'black', hidden },
      beard,
      scissors: { icon: 'scissors', at: 'handLeft', size: 110 },
    },
    acts: { at_win: { motion: 'give', mood: 'smug' } },
  });
/**
 * Both versions carry the hidden bowl for after_4, since the boy gives it back before she gets her
 * curls: her reaction waits for 4. Without that slot in aunt(true), the bowl would be gone from
 * her hand after the swap.
 */
const aunt = (curls: boolean) =>
  person('mother', {
    hair: curls ? 'curly' : 'bun',
    color: 'pink',
    mood: curls ? 'joy' : 'bored',
    slots: {
      towel: { icon: 'shopping-bags', at: 'handLeft', size: 90 },
      after_4: { icon: drawProp('bowl', { color: 'white' }), at: 'handRight', size: 100, hidden },
    },
    acts: { at_7: 'happy' },
  });
/**
 * Spreading false adds nothing, so boy(true) gets no hair entry and keeps what person gives a boy,
 * while boy(false) is set to none. The bowl is a slot in both and hidden once he has hair; its
 * turn of 180 puts it upside down.
 */
const boy = (hasHair: boolean) =>
  person('boy', {
    mood: hasHair ? 'smug' : 'sad',
    ...(!hasHair && { hair: 'none' }),
    slots: {
      bowl: { icon: drawProp('bowl', { color: 'white' }), at: 'head', size: 170, turn: 180, dy: -110, hidden: hasHair },
    },
    acts: { at_4: 'jump' },
  });
/**
 * The text box is 144 by 36 around the origin, from -72 to 72 and -18 to 18, so the offset of 44
 * alone places it on its sign. Both signs use it, for five mao and then for fifty, a hundred times
 * as much.
 */
const price = (text: string, color: Hex) =>
  picture(
    drawing(() => written(text, -72, -18, 144, 36, color)),
    { at: [0, 44] },
  );

/**
 * Spots 1 to 8 use up the eight notes of the tray, and 9 is the losing one. The ids return in
 * names such as new_9 and after_4 and in the level's reactions, so renumbering touches them all.
 * Spot 8 starts hidden until the towel, at the same [-215, 50], is swiped down. The glass is in
 * under and not in was, so it outlasts the swap of the reflection. In vain, a bare word like paid
 * names an entry of lines, while an array gives bubble and text itself.
 */
export default renovationScene({
  id: 24992,
  name: '谁给理发师理发',
  title: '帮理发摊招来客人',
  TimerNum: 180,
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-40, -60], who: ['new_9', 'pa_9'] },
    talk2: { at: [150, -70], who: ['pa_7', 'new_7'], tail: 'right' },
    talk3: { at: [285, -200], who: ['pa_4', 'new_4'], tail: 'right' },
    talk4: { at: [-215, 190], who: 'new_8' },
  },
  lines: {
    start: ['talk1', '昨天剪了一个，今天没人敢坐了'],
    start2: ['talk1', '我这头得别人剪，后面够不着'],
    not_4: ['talk3', '碗不能摘，头顶有风'],
    not_7: ['talk2', '我儿子昨天剪的，我再想想'],
    paid: ['talk1', '钱给过了，在镜子里'],
    covered: ['talk1', '毛巾不收钱，里面那人才收'],
    win: ['talk4', '剪完了，五十，概不赊账'],
  },
  vain: {
    towel: { gold: 'covered', else: ['talk1', '往下拉，里面那人老学我'] },
    new_4: { gold: ['talk3', '不剪了，我刚赎回来的'] },
    new_7: { gold: ['talk2', '够卷了，再烫就成方便面了'] },
    new_8: { gold: 'paid' },
    before_8: { pa_9: { gold: 'start2' }, glass: { gold: 'covered' } },
    after_8: { pa_9: { gold: 'paid' }, glass: { gold: 'paid' } },
    tree: { gold: ['talk1', '树不用剪，到秋天自己秃'] },
  },
  tray: { what: 'banknotes', count: 8, size: 116 },
  behind: {
    street: picture(backdrop('street', 'evening')),
    tree: picture('tree', { stands: [-230, BACK], size: [350, 640] }),
  },
  spots: [
    {
      id: 3,
      tips: '拖动钱到收音机',
      stands: [45, BACK],
      reach: [130, 120],
      was: ['icon:radio', 80],
      becomes: group({
        left: picture('loudspeaker', { stands: [15, BACK], size: 75 }),
        right: picture('loudspeaker', { stands: [82, BACK], size: 75 }),
        notes: picture('notes', { at: [50, -60], size: 80 }),
      }),
      says: ['talk1', '剪头带伴奏，剪错了听不见'],
    },
    {
      id: 6,
      tips: '拖动钱到价目牌',
      at: [265, -125],
      reach: [170, 130],
      was: picture(
        drawProp('sign', { plain: 1 }),
        { stands: [265, BACK], size: 180 },
        { price: price('理发五毛', '#5a4632') },
      ),
      becomes: picture(
        drawProp('sign', { color: 'purple', plain: 1 }),
        { stands: [265, BACK], size: 205 },
        { price: price('造型五十', '#e0313a') },
      ),
      says: ['talk1', '手艺没变，字变贵了'],
    },
    {
      id: 8,
      tips: '下滑毛巾，|拖动钱给镜子里的人',
      at: [-215, 50],
      reach: [180, 330],
      hidden: true,
      under: { glass: picture('mirror', { at: [-215, 50], size: 190 }) },
      was: figure(image(false), { at: [-215, -60], scale: 0.32 }),
      becomes: figure(image(true), { at: [-215, -60], scale: 0.32 }),
      says: ['talk1', '我给他剪，他给我剪'],
    },
    {
      id: 1,
      tips: '拖动钱到小板凳',
      stands: [-175, FRONT],
      reach: [110, 130],
      was: ['stool', 90],
      becomes: ['officeChair', 130],
      says: ['talk1', '会转，坐上就不想走'],
    },
    {
      id: 2,
      tips: '拖动钱到烧水壶',
      stands: [-300, FRONT],
      reach: [120, 140],
      was: ['kettle', 100],
      becomes: group({
        fire: picture('fire', { stands: [-300, FRONT], size: 70 }),
        kettle: picture('kettle', { stands: [-300, FRONT + 52], size: 100 }),
        steam: picture('steam', { at: [-290, FRONT + 190], size: 80 }),
      }),
      says: ['talk1', '水三秒就开，烫头不用等'],
    },
    {
      id: 9,
      errorTips: '您已游戏失败，不能拖动钱给理发师自己',
      at: [-50, -195],
      reach: [72, 210], // not his legs, which stand in the way to everything else
      was: figure(barber, { at: [-50, FRONT], scale: 0.64 }),
      becomes: figure(botched, { at: [-50, FRONT], scale: 0.64 }),
      says: ['talk1', '后面看不见，我随便剪的'],
    },
    {
      id: 7,
      tips: '等男孩有头发了，|拖动钱给大婶',
      at: [130, -252],
      reach: [120, 346],
      was: figure(aunt(false), { at: [130, FRONT], scale: 0.6 }),
      becomes: figure(aunt(true), { at: [130, FRONT], scale: 0.6 }),
      says: ['talk2', '别动我的头，我要去买菜'],
    },
    {
      id: 4,
      tips: '先买下碎头发，|拖动钱到男孩头上的碗',
      at: [280, -320],
      reach: [130, 250],
      was: figure(boy(false), { at: [280, FRONT], scale: 0.56 }),
      becomes: figure(boy(true), { at: [280, FRONT], scale: 0.56 }),
      says: ['talk3', '妈，头发赎回来了，碗还你'],
    },
    {
      id: 5,
      tips: '拖动钱到地上的碎头发',
      stands: [42, FRONT - 10],
      reach: [100, 100],
      was: picture(locks, { stands: [42, FRONT - 12], size: 100 }),
      becomes: ['wig', 100],
      says: ['talk1', '昨天剪的，今天卖'],
    },
  ],
  body: {
    towel: touched('towel', { at: [-215, 50], size: [190, 230] }),
  },
});
