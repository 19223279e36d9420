// Everybody was to bring something for the hotpot, and everybody brought
// an appetite. So the room goes in, as long as it sounds like food.

import { byItself, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const POT = [0, -235] as const;
const GAP = [155, 150] as const;
const WARDROBE = { stands: [-262, -215], scale: 0.6 } as const;
const [UPPER, LOWER] = [-560, -650];

const girl = person('woman', {
  mood: 'hungry',
  hair: 'bob',
  wears: 'hoodie',
  slots: {
    toufa: { hair: 'wavy', color: 'black' },
    mianmo: { icon: 'draw:sheetMask', at: 'face', size: 150 },
    kuaizishou: { icon: 'chopsticks', at: 'handRight', size: 130 },
    shuazishou: { icon: 'draw:scrubBrush', at: 'handRight', size: 150, hidden: true },
  },
  acts: {
    animation2: { motion: 'nod', mood: 'joy' },
    scrubs: { motion: 'wipe', mood: 'bored' },
  },
});
const inPot = (what: Parameters<typeof picture>[0], column: number, row: number, angle = 0) =>
  picture(what, { at: [(column - 2.5) * 48, 30 - row * 36], size: 66, angle });

export default partInfoScene({
  id: 25839,
  name: '火锅里啥都有',
  title: '凑齐十二样火锅菜',
  loses: { seconds: 180 },
  levelType: '动脑',
  sounds: { work_rub: { sound: 'scratch' } },
  view: { at: [0, -40], width: 750 },
  bubbles: {
    talk1: { at: [60, 165], who: 'mainSk' },
    talk2: { at: [-290, 40], who: 'one' },
  },
  lines: {
    early: ['talk1', '先把十二样菜凑齐'],
    no_13: ['talk1', '还不够辣，别的等会儿'],
    chopsticks: ['talk1', '筷子上全是油，给我换一样'],
    tough: ['talk1', '墙缝里撑着把小伞，手抠不动'],
    laces: ['talk1', '鞋我不吃，上面那两根粉可以'],
    tool: ['talk1', '这是干活的，不是菜'],
    brush: ['talk1', '这筷子咋全是毛，倒像能刷点啥'],
    scrub: ['talk1', '拿错了呀，那我只能刷锅了'],
    end: ['talk2', '我们来吃现成的，怎么就剩锅底了'],
    last: ['talk1', '来得正好，碗归你们刷'],
  },
  vain: {
    gap: 'tough',
    shoelaces: ['talk1', '鞋带下锅了，鞋我还得穿'],
    bowlNode: { hammerBox: 'tool' },
    girlNode: { hammerBox: 'tool', brought: ['talk1', '还没下锅呢，我不吃生的'] },
    before_1: { shoelaces: 'laces', bowlNode: { scissorsBox: 'tool' } },
    before_2: {
      girlNode: { scissorsBox: ['talk1', '别剪，这头发一摘就下来'] },
      mainSk: { scissorsBox: ['talk1', '别剪，这头发一摘就下来'] },
    },
  },
  steps: [
    { id: 1, tips: '拖动剪刀到鞋子，|拖动鞋带到锅里', says: ['talk1', '鞋带剪一剪，就是宽粉'] },
    { id: 2, tips: '拖动女孩的假发到锅里', says: ['talk1', '这叫发菜，吃了发财'] },
    { id: 3, tips: '拖动女孩的面膜到锅里', says: ['talk1', '面膜也是面，先煮一张'] },
    { id: 4, tips: '双击打开衣柜，|拖动大衣到锅里', says: ['talk1', '纯羊毛的，四舍五入是羊肉'] },
    { id: 5, tips: '拖动盆栽到锅里', says: ['talk1', '青菜自带花盆，保鲜'] },
    { id: 6, tips: '拖动水管到锅里', says: ['talk1', '水管脆脆的，当黄喉'] },
    { id: 7, tips: '拖动百叶窗到锅里', says: ['talk1', '百叶窗，涮十五秒刚好'] },
    { id: 8, tips: '拖动锤子到墙缝，|拖动蘑菇到锅里', says: ['talk1', '墙里现长的，比超市新鲜'] },
    { id: 9, tips: '拖动棉签到锅里', says: ['talk1', '棉签一煮，谁说不是金针菇'] },
    { id: 10, tips: '拖动石头到锅里', says: ['talk1', '土豆有点硬，多煮三天'] },
    { id: 11, tips: '拖动枕头到锅里', says: ['talk1', '枕头四四方方，就是冻豆腐'] },
    { id: 12, tips: '拖动爆米花到锅里', says: ['talk1', '爆米花也是玉米，一起煮'] },
    {
      id: 13,
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12],
      tips: '拖动辣椒酱到锅里',
      says: ['talk1', '多放点辣，就尝不出是啥了'],
    },
    { id: 14, after: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13], tips: '拖动刷子给女孩' },
    { id: 15, extra: true, tips: '左滑女孩手里的刷子' },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    window: picture('window', { at: [-255, 165], size: 130 }),
    door1: picture('wardrobe', WARDROBE),
    door2: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden: true }),
    gap: picture('crack', { at: GAP, size: 120 }),
    hold: picture('icon:hole', { at: GAP, size: [130, 100], hidden: true }),
    friends: group(
      {
        one: figure(person('man', { mood: 'shocked', slots: { bowl: { icon: 'bowl-with-spoon' } } }), {
          at: [-305, -300],
          scale: 0.6,
        }),
        other: figure(
          person('boss', { mood: 'hungry', slots: { bowl: { icon: 'bowl-with-spoon', at: 'handLeft' } } }),
          {
            at: [300, -300],
            scale: 0.6,
          },
        ),
      },
      { hidden: true },
    ),
    mainSk: figure(girl, { at: [0, -390] }),
    girlNode: area([260, 260], { at: [0, 0] }),
    table: picture('table', { stands: [0, -610], size: 620 }),
    pot: picture('hotpot', { at: POT, size: 330 }),
    itemRoot: results(
      {
        1: inPot('strands', 0, 0),
        2: inPot(byItself({ hair: 'wavy', color: 'black' }), 1, 0),
        3: inPot('sheetMask', 2, 0),
        4: inPot('icon:coat', 3, 0),
        5: inPot('plant', 4, 0),
        6: inPot('pipe', 5, 0, 40),
        7: inPot('blind', 0, 1),
        8: inPot('icon:mushroom', 1, 1),
        9: inPot('cottonSwab', 2, 1, 30),
        10: inPot('stone', 3, 1),
        11: inPot('pillow', 4, 1),
        12: inPot('icon:popcorn', 5, 1),
      },
      { at: [POT[0], POT[1] + 40] },
    ),
    chilli: group(
      {
        new1: picture('icon:hot-pepper', { at: [-110, 40], size: 60 }),
        new2: picture('icon:hot-pepper', { at: [0, 10], size: 66, angle: 60 }),
        new3: picture('icon:hot-pepper', { at: [110, 40], size: 60, angle: 20 }),
      },
      { at: [POT[0], POT[1] + 40], hidden: true },
    ),
    canSk: figure(moving({ jar: 'sauceJar' }, { animation: 'shake' }), { at: [20, -130], hidden: true }),
    bowlNode: area([360, 240], { at: [POT[0], POT[1] + 20] }),
    hammerSk: figure(moving({ hammer: 'icon:hammer' }, { animation: 'strike' }), {
      at: [GAP[0], GAP[1] - 40],
      hidden: true,
    }),
    scissorSk: figure(moving({ scissors: 'icon:scissors' }, { animation: 'shake' }), {
      at: [-310, UPPER],
      hidden: true,
    }),
    shoelaces: picture('icon:running-shoe', { stands: [-310, UPPER], size: 96 }),
  },
  boxes: {
    curtainBox: carried('blind', { at: [-255, 170], size: 150 }),
    doorBox: touched([160, 260], { at: [-262, -90] }),
    coatBox: carried('icon:coat', { at: [-262, -95], size: 110, hidden: true }),
    pipeBox: carried('pipe', { at: [300, 40], size: 110, reach: [110, 90] }),
    mushroomBox: carried('icon:mushroom', { at: GAP, size: 90, hidden: true }),
    hairBox: carried(undefined, { at: [0, 33], size: [200, 226] }),
    faceBox: carried(undefined, { at: [0, 30], size: [150, 136] }),
    plantBox: carried('plant', { stands: [300, -290], size: 120 }),
    pillowBox: carried('pillow', { stands: [-290, -290], size: 120 }),
    shoelacesBox: carried('strands', { at: [-310, UPPER + 110], size: 70, hidden: true }),
    scissorsBox: carried('icon:scissors', { stands: [-200, UPPER - 20], size: 84 }),
    hammerBox: carried('icon:hammer', { stands: [310, UPPER], size: 84 }),
    stoneBox: carried('stone', { at: [-310, LOWER + 35], size: 95, reach: [95, 80] }),
    needleMushroomBox: carried('cottonSwab', { stands: [-185, LOWER], size: 84 }),
    popcornBox: carried('icon:popcorn', { stands: [-65, LOWER], size: 84 }),
    canBox: carried('sauceJar', { stands: [60, LOWER], size: 80 }),
    brushBox: carried('scrubBrush', { stands: [180, LOWER], size: 90 }),
    girlBox: touched([300, 260], { at: [40, -10], hidden: true }),
  },
});
