// A scholar must get over a river to his exam, and three lonely zombies want
// him to stay. His books make good stepping stones. It is an open-book exam.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, inWater, partInfoScene, results } from './partInfo.scene.ts';

/**
 * The axe, rope and wine jar stand on this line. The bun is placed by its middle instead, at -655
 * + 40 = -615.
 */
const FLOOR = -655;
/**
 * The three ladies stand here. The boxes for their gifts are written out at about y -390, some 210
 * higher, so they have to be moved by hand if this changes.
 */
const BANK = -600;
/**
 * Gives no position, since where a piece lands depends on the level's spots and not on the piece.
 * The angle turns the long ones: the chocolate by 80 and the flowers by 90.
 */
const stone = (what: Parameters<typeof picture>[0], size = 130, angle = 0) => picture(what, { size, angle });

/** What stands on the other side stands on this. */
const farBank = drawing(
  () => rect(0, 0, 1472, 110, '#e6c39c') + rect(0, 0, 1472, 8, '#d1ab84'),
  () => ({ x: 0, y: 0, width: 1472, height: 110 }),
);

/**
 * His books are a slot that is visible from the start, because they are also one of the ten
 * pieces. The same person is used for `mainSk` and for `inWater`, both at 0.5, so that he keeps
 * his size when he falls in.
 */
const scholar = person('scholar', {
  mood: 'worried',
  slots: { shu: { icon: 'books', at: 'handRight', size: 110 } },
  acts: {
    walks: { motion: 'run', mood: 'worried' },
    falls: { motion: 'float', mood: 'scared' },
    at_win2: { motion: 'bow', mood: 'happy' },
    at_win4: { motion: 'faint', mood: 'dizzy', loop: false },
  },
});
/**
 * The three differ only in their hair and in what they hold. The slot names given here, such as
 * `chocolate`, are the ones the level uses to take the gift away, so rename them in both places.
 * `animation` is the idle wave, `animation2` the sad shake of the head.
 */
const lady = (
  hair: 'long' | 'twinTails' | 'wavy',
  slots: { readonly [slot: string]: { icon: string; at: 'handRight'; size: number } },
) =>
  person('zombie', {
    hair,
    hairColor: 'black',
    wears: 'scholar',
    color: 'pink',
    mood: 'shy',
    slots,
    idle: 'animation',
    acts: {
      animation: { motion: 'wave', mood: 'shy', seconds: 2 },
      animation2: { motion: 'no', mood: 'sad' },
      at_win: { motion: 'cry', mood: 'cry' },
    },
  });
/**
 * His pointing act shares its name with the line `win3`, in which he asks for the book.
 */
const examiner = person('official', { mood: 'smug', acts: { at_win3: { motion: 'point', mood: 'happy' } } });

/**
 * Ids 1 to 10 are the pieces, while 12 and 13 are the losses by axe and by bun. A box made with
 * `carried(undefined, …)` has no picture: it is a grip laid over something drawn elsewhere, as
 * `lifeBuoyBox` lies over `lifeBuoySk` at [-260, -160], so move both together. The way over the
 * bridge reaches from x -65 to 85 and the right-hand water from 125 to 355. That gap of 40
 * matters, because the bun lures the fish in the water but loses on the bridge.
 */
export default partInfoScene({
  id: 30216,
  name: '帮男子搭桥过河',
  title: '帮男子搭桥过河',
  levelType: '动脑',
  view: { at: [0, -330], width: 750 },
  sounds: { once_win2: { sound: 'applause' } },
  bubbles: {
    talk1: { at: [0, -60], who: 'mainSk' },
    talk2: { at: [200, 265], who: 'examiner', tail: 'right', voice: 'oldMan' },
    talk3: { at: [-250, -290], who: 'zombine1Sk' },
  },
  lines: {
    start: ['talk3', '小哥哥留下来陪我们玩呀', 1.5],
    start2: ['talk1', '快点帮我把桥搭起来让我过去', 2.5],
    more: ['talk1', '还不够，快点想办法', 1.5],
    snake: ['talk1', '树下有蛇，先请它过来'],
    lift_axeBox: ['talk1', '斧头认木头，桥也是木头'],
    lift_breadBox: ['talk1', '水里有条鲤鱼，馋馒头半天了'],
    axe: ['talk1', '斧头一下水就沉，铺不了路'],
    win: ['', '好了够了，快跑，谢谢你', 2.5],
    win2: ['talk1', '考官大人，学生没迟到'],
    win3: ['talk2', '今年开卷考，你的书呢'],
    win4: ['talk1', '在河里'],
  },
  vain: {
    water: { axeBox: 'axe', brought: ['talk1', '放那儿我跨不过去，铺我脚前面'] },
    farWater: { axeBox: 'axe', brought: ['talk1', '放那儿我跨不过去，铺我脚前面'] },
    snakeBox: { axeBox: 'snake', brought: ['talk1', '别惹它，这么长有用'] },
    tree: { axeBox: 'snake', else: ['talk1', '树粗着呢，得用斧头'] },
    examiner: ['talk2', '今年不用背书，别紧张'],
  },
  steps: [
    { id: 1, tips: '拖动蛇到桥上', says: ['talk1', '蛇兄，借你的腰一用'] },
    { id: 3, tips: '拖动左边女僵尸的巧克力到桥上', says: ['talk1', '巧克力有点化，粘脚'] },
    { id: 4, tips: '拖动中间女僵尸的花到桥上', says: ['talk1', '步步生花，书上写的是真的'] },
    { id: 5, tips: '拖动右边女僵尸的腰带到桥上', says: ['talk1', '姑娘，腰带考完还你'] },
    { id: 7, tips: '拖动绳子到桥上', says: ['talk1', '头悬梁的绳子，派上用场了'] },
    { id: 8, tips: '拖动酒坛到桥上', says: ['talk1', '听说今年考法变了，先壮个胆'] },
    { id: 9, tips: '拖动书生的书到桥上', says: ['talk1', '书都背下来了，垫脚吧'] },
    { id: 10, tips: '拖动救生圈到桥上', says: ['talk1', '这圈哪朝的，真稳'] },
    { id: 6, tips: '拖动馒头到右边的水里，|拖动鱼到桥上', says: ['talk1', '鲤鱼跃龙门，先驮我一段'] },
    { id: 2, tips: '拖动斧头到大树，|拖动木板到桥上', says: ['talk1', '十年寒窗，头回走上平路'] },
    { id: 12, says: ['talk1', '桥没了，能请考官游过来吗'], errorTips: '您已游戏失败，不能拖动斧头到桥上' },
    { id: 13, says: ['talk1', '馒头散了，便宜河里的鱼了'], errorTips: '您已游戏失败，不能拖动馒头到桥上' },
  ],
  game: {
    street: picture(backdrop('ancientStreet', 'evening')),
    farBank: picture(farBank, { at: [0, 9] }),
    tree: picture('tree', { stands: [-270, 0], size: 190 }),
    treeNode: area([190, 200], { at: [-270, 100] }),
    examiner: figure(examiner, { at: [200, 0], scale: 0.46 }),
    desk: picture('schoolDesk', { stands: [305, -15], size: 120 }),
    river: picture('river', { at: [0, -185], size: [1472, 400] }),
    water: area([230, 330], { at: [240, -170] }),
    farWater: area([230, 330], { at: [-240, -170] }),
    fishSk: figure(moving({ fish: 'icon:fish' }, { animation: 'hop' }), { at: [230, -230], scale: 1.1, hidden: true }),
    bridge: picture(drawProp('bridge', { broken: 1 }), { at: [0, -400], size: 190 }),
    mainNode: area([150, 450], { at: [10, -235] }),
    itemRoot: results({
      1: stone('icon:snake', 110),
      2: stone('plank', 150),
      3: stone('icon:chocolate-bar', 110, 80),
      4: stone('icon:bouquet', 120, 90),
      5: stone('belt', 140),
      6: stone('icon:fish', 120),
      7: stone('rope', 130),
      8: stone('wineJar', 90),
      9: stone('icon:books', 120),
      10: stone('icon:ring-buoy', 120),
      13: stone('steamedBun', 100),
    }),
    zombine2Sk: figure(lady('twinTails', { flower: { icon: 'bouquet', at: 'handRight', size: 110 } }), {
      at: [-165, BANK],
      scale: 0.58,
    }),
    zombine1Sk: figure(lady('long', { chocolate: { icon: 'chocolate-bar', at: 'handRight', size: 90 } }), {
      at: [-305, BANK],
      scale: 0.58,
    }),
    zombine3Sk: figure(lady('wavy', { belt: { icon: 'draw:belt', at: 'handRight', size: 120 } }), {
      at: [230, BANK],
      scale: 0.58,
    }),
    lifeBuoySk: picture('icon:ring-buoy', { at: [-260, -160], size: 100 }),
    mainSk: figure(scholar, { at: [0, -420], scale: 0.5 }),
    inWater: inWater(scholar, 0.5),
    farRef: area([10, 10], { at: [-20, -10] }),
    axeSk: figure(moving({ axe: 'icon:axe' }, { animation: 'strike' }), { hidden: true, scale: 1.2 }),
  },
  boxes: {
    fishBox: carried(undefined, { at: [230, -190], size: [120, 100], hidden: true }),
    lifeBuoyBox: carried(undefined, { at: [-260, -160], size: [110, 110] }),
    treePlankBox: carried('plank', { at: [-270, 60], size: 130, reach: [130, 80], hidden: true }),
    snakeBox: carried('icon:snake', { at: [-180, 30], size: 90 }),
    chocolateBox: carried(undefined, { at: [-240, -390], size: [110, 140] }),
    flowerBox: carried(undefined, { at: [-103, -390], size: [100, 140] }),
    tieBox: carried(undefined, { at: [300, -385], size: [110, 140] }),
    bookBox: carried(undefined, { at: [55, -310], size: [90, 100] }),
    axeBox: carried('icon:axe', { stands: [-210, FLOOR], size: 100 }),
    ropeBox: carried('rope', { stands: [-60, FLOOR], size: 96 }),
    wineBottleBox: carried('wineJar', { stands: [60, FLOOR], size: 90 }),
    breadBox: carried('steamedBun', { at: [165, FLOOR + 40], size: 100, reach: [110, 90] }),
  },
});
