// The cat isn't content until everything has been pushed off the shelves. The neighbour from downstairs comes to complain: his cat has heard it, and takes it for a contest.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Written as a shorthand property on the visitors' group, so the man and his cat start out of
 * sight.
 */
const hidden = true;
/**
 * Heights of the two wall shelves. Things stand exactly on these values, while each shelf picture
 * is set a little lower (190 - 22 = 168 and -20 - 18 = -38), so change the constant and both move
 * together.
 */
const [UPPER, LOWER] = [190, -20];
/**
 * Spread into each pushing step to give the drop area and the resting place one shared x. For
 * example, landed(-180) accepts the cup in a 90 by 60 area at [-180, -430] and rests the shards on
 * [-180, -458]. The `as const` marks keep the pairs as tuples instead of plain number arrays.
 */
const landed = (x: number) => ({ area: [90, 60, { at: [x, -430] }] as const, on: [x, -458] as const, size: 80 });

const cat = animal('cat', {
  mood: 'bored',
  acts: {
    animation: { motion: 'still', mood: 'bored' },
    at_3: { motion: 'still', mood: 'smug' },
    at_win: { motion: 'still', mood: 'smug' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'handsOnHips', mood: 'evil' },
  },
});
const owner = person('woman', {
  wears: 'pyjamas',
  shoes: 'slippers',
  color: 'purple',
  hair: 'tangled',
  mood: 'bored',
  acts: {
    animation: { motion: 'crossArms', mood: 'bored' },
    at_2: { motion: 'coverEars', mood: 'angry' },
    at_6: { motion: 'coverEyes', mood: 'cry' },
    at_win: { motion: 'bow', mood: 'shy' },
  },
});
/**
 * The phone slot is called before_win4 because line win4 adds his phone to the pile: he holds it
 * until then, and at_win4 leaves him standing shocked.
 */
const neighbour = person('man', {
  wears: 'pyjamas',
  shoes: 'slippers',
  mood: 'angry',
  slots: { before_win4: { icon: 'mobile-phone', at: 'handRight', size: 60 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'argue', mood: 'angry' },
    at_win2: { motion: 'point', mood: 'worried' },
    at_win4: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});
/**
 * Has a single act, for line win3, in which this cat boasts of nine things against eight.
 */
const rival = animal('cat', { color: 'black', mood: 'smug', acts: { at_win3: { motion: 'point', mood: 'smug' } } });

/**
 * Steps 1 to 8 are the pushes and step 9 is the key, so the number 9 recurs in door(9) and in the
 * line not_9; renumbering the last step means changing all of them. The tray holds one key because
 * nothing else comes from it. Inside the guest group positions are relative: the man is at 235 +
 * 30 = 265 and his cat at 235 - 75 = 160, which are also the x values of bubbles talk2 and talk4.
 */
export default doorScene({
  id: 30111,
  name: '猫主子不满意',
  title: '把八样东西推下去再开门',
  levelType: '搞笑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    talk1: { at: [-165, 160], voice: 'boy', mood: 'smug' },
    talk2: { at: [265, 60], tail: 'right', voice: 'man', mood: 'angry' },
    talk3: { at: [-10, -20], voice: 'woman' },
    talk4: { at: [160, -90], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk3', '猫粮换了，猫砂换了，你还要啥'],
    start2: ['talk1', '架子上东西太多，碍眼'],
    not_9: ['talk1', '等会，还有东西站着'],
    win: ['talk2', '楼上的，咚了一晚上'],
    win2: ['talk2', '我家猫听见了，不服气'],
    win3: ['talk4', '我推了九个，你才八个'],
    win4: ['talk1', '那再加上他手机'],
    lose: ['talk2', '推一半算什么，我家猫笑话你'],
  },
  tray: { what: 'icon:key', count: 1, size: 100 },
  room: {
    room: picture(backdrop('room'), { tint: '#ffe9ef' }),
    men: door(9),
    jia1: picture('wallShelf', { at: [-60, UPPER - 22], size: 390 }),
    jia2: picture('wallShelf', { at: [-190, LOWER - 18], size: 330 }),
  },
  scene: {
    mainSk: figure(cat, { at: [-165, LOWER - 4], scale: 0.5 }),
    zhuren: figure(owner, { at: [-10, -425], scale: 0.84 }),
    bei: touched('icon:hot-beverage', { stands: [-225, UPPER], size: 90 }),
    huaping: touched('vase', { stands: [-125, UPPER], size: 80 }),
    shouji: touched('phone', { stands: [-30, UPPER], size: 66 }),
    naozhong: touched('icon:alarm-clock', { stands: [65, UPPER], size: 94 }),
    penzai: touched('plant', { stands: [-310, LOWER], size: 100 }),
    kouhong: touched('lipstick', { stands: [-70, LOWER], size: 62 }),
    cunqian: touched('piggyBank', { stands: [-240, -225], size: 110 }),
    jiangbei: touched('icon:trophy', { stands: [-330, -225], size: 100 }),
    gui: picture('drawers', { stands: [-285, -400], size: 175 }),
    guest: group(
      { lin: figure(neighbour, { at: [30, -240], scale: 0.88 }), hei: figure(rival, { at: [-75, -250], scale: 0.5 }) },
      { at: [235, -185], size: [280, 480], hidden },
    ),
  },
  steps: [
    { id: 1, tips: '下滑架子上的杯子', says: '杯子放边上，不就是等我推', ...landed(-180), now: 'shards' },
    { id: 2, tips: '下滑花瓶（两次）', says: '花瓶重，推两下才过瘾', ...landed(-110), now: 'shards' },
    { id: 3, tips: '下滑手机', says: '手机要接地气', ...landed(80), now: 'phone' },
    { id: 4, tips: '下滑闹钟', says: '它六点叫我，我让它先躺下', ...landed(150), now: 'icon:alarm-clock' },
    { id: 5, tips: '下滑盆栽', says: '花说想出去走走', ...landed(-330), now: 'icon:wilted-flower' },
    { id: 6, tips: '下滑口红', says: '口红滚得最远，满分', ...landed(210), now: 'lipstick' },
    { id: 7, tips: '下滑存钱罐', says: '一地硬币，她捡她的', ...landed(-235), now: 'icon:coin' },
    { id: 8, tips: '下滑奖杯', says: '第一名是我，它凭什么站着', ...landed(320), now: 'icon:trophy' },
    { id: 9, tips: '最后拖动钥匙到门', area: DOOR },
  ],
});
