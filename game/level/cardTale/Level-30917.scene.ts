// A girl hunts Nezha across the hills, and he hides in one shape after the other.
// The last one needs a cauldron. She only wants to bring back what he lost.

import { oval } from '../../../art/draw.ts';
import { byItself, COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene } from '../sceneScore/makeOver.scene.ts';
import { inHand } from './encounters.scene.ts';

const hidden = true;
/** One under each foot. */
const wheels = drawing(() => {
  const wheel = drawProp('fireWheel').svg();
  // Moved by 80 to either side, the pair is centred on x = 0. That lets a single slot at the feet
  // carry both wheels, and its size applies to the pair.
  return `<g transform="translate(-80 0)">${wheel}</g><g transform="translate(80 0)">${wheel}</g>`;
});
/**
 * A slot `after_` a card shows what that card has done to him, so its name must match the card's.
 * The swollen cheeks and the wheels would stay on him, which is why steps 3 and 4 list them under
 * `hides`. In at_10001 he runs on the spot: Level30917 lets the land glide by instead. The acts
 * daiji, hao and huai are called by the cues.
 */
const nezha = person('boy', {
  hair: 'buns',
  hairColor: 'black',
  wears: 'playsuit',
  color: 'red',
  slots: {
    quan: { icon: 'hollow-red-circle', at: 'handLeft', size: 90 },
    ling: { look: 'scarf', color: 'red' },
    after_zhen: { look: 'puffyCheeks', hidden },
    after_caoyao: { icon: 'herb', at: 'head', size: 90, hidden },
    after_xiandan: { icon: 'glowing-star', at: 'head', size: 110, hidden },
    after_lunzi: { icon: wheels, at: 'feet', size: 150, dy: 64, hidden },
    after_changqiang: { icon: 'draw:spear', at: 'handRight', size: 240, hidden },
    after_huntianling: { icon: 'ribbon', at: 'chest', size: 190, hidden },
    after_toufa: { hair: 'long', color: 'black', hidden },
    after_maozi: { icon: 'crown', at: 'head', size: 100, hidden },
    after_fadai: { icon: 'ribbon', at: 'head', size: 100, hidden },
    after_mianju: inHand('performing-arts'),
    after_huzi: { look: 'longBeard', color: 'white', hidden },
  },
  acts: {
    daiji: { motion: 'lookAround', mood: 'worried' },
    at_10001: { motion: 'run', mood: 'worried', view: 'side' },
    hao: { motion: 'thumbsUp', mood: 'smug' },
    huai: { motion: 'scared', mood: 'shocked' },
    at_lunzi: { motion: 'run', mood: 'happy' },
    at_tudun: { motion: 'hop', mood: 'shocked', pose: 'sit' },
  },
});
/**
 * A figure of its own, in the same place and scale as zha. The cue dinglian puts the cauldron
 * there instead of the boy, and the cue win puts this man there instead of the cauldron, so the
 * three positions belong together.
 */
const grown = person('man', {
  hair: 'topknot',
  hairColor: 'black',
  wears: 'scholar',
  color: 'red',
  acts: {
    daiji: { motion: 'handsOnHips', mood: 'smug' },
    at_win2: { motion: 'no', mood: 'shy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * No cue calls pai: Level30917 plays it by name in `atWork`, a second after the mosquito, frog or
 * doughnut has appeared, so it can't be renamed here alone. The purse comes out with at_win3,
 * through `shows`, and stays out of sight until that line gives her reason away.
 */
const girl = person('girl', {
  hair: 'twinTails',
  wears: 'palace',
  color: 'pink',
  slots: {
    qianbao: { icon: 'purse', at: 'handRight', size: 80, hidden },
    after_6: { icon: 'draw:mirror', at: 'handLeft', size: 120, hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'angry' },
    at_10001: { motion: 'run', mood: 'angry', view: 'side' },
    zhao: { motion: 'lookAround', mood: 'worried' },
    pai: { motion: 'slap', mood: 'angry' },
    at_lose: { motion: 'point', mood: 'joy' },
    at_win3: { motion: 'give', mood: 'sad', shows: ['qianbao'] },
  },
});

const pond = drawing(
  () => oval(0, 0, 180, 66, '#5fb4ee') + oval(-20, -8, 130, 40, '#8accf5') + oval(120, -24, 34, 12, '#4ea35c'),
);

/**
 * Scene1 lays it out three times, 742 apart in windows 744 wide, so neighbours overlap by 2 and no
 * gap opens. Level30917 starts with the land moved right by 1480, which brings the third piece, at
 * -1484, into view. The land ends at -1484 - 372 = -1856, so for a view 740 wide the way can't be
 * longer than 1486.
 */
const land = backdrop('meadow', 'sunless');

/** She walks past him, looks, and comes back. */
const past = { nv: { x: 20 }, zha: { x: 230 } } as const;
/**
 * These are the x values at which nv and zha are placed in `game`, so they have to change
 * together. The cue hehua needs no way back for him: `zha: false` comes after `...past` and
 * replaces his entry, so he is hidden without being moved.
 */
const back = { nv: { x: -230 }, zha: { x: 170 } } as const;
/**
 * Her line has to come first. The cue named after the card goes with it and hides him or moves
 * them, and the cue ending in `_2` goes with his line and brings them back.
 */
const missed = (line: string, relief: string) =>
  [
    ['nv_talk', line],
    ['zha_talk', relief],
  ] as const;

/**
 * Without `comesBack`, a cauldron that has been used stays away after a revive in steps 1 to 5,
 * and `resume` puts it back in step 6, where lianou needs it. The nodes wen, wa and tang are
 * groups around one hidden picture: Level30917 shows the picture, and the cue then moves the group
 * away to -560,500. Their names must match SLAPPED there. The cloud stays after xiangyun_2, so the
 * cue scene5 has to remove it.
 */
export default makeOverScene({
  id: 30917,
  upgrade: { tool: 'ding', cards: ['hehua', 'zhen', 'lunzi', 'xiangyun', 'toufa', 'lianou'], better: 'dinglian' },
  name: '宝鼎变身记',
  title: '别让她认出哪吒',
  sounds: {
    ...Object.fromEntries(
      ['hehua', 'zhen', 'lunzi', 'xiangyun', 'toufa'].map(past => [`once_${past}`, { sound: 'drop' } as const]),
    ),
    once_wenzi: { sound: 'slap' },
    once_lose: { sound: 'scratch' },
    once_qingwa: { sound: 'hit' },
    once_tangquan: { sound: 'hit' },
  },
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  who: 'zha',
  speaks: 'zha_talk',
  view: { at: [0, -160], width: 740 },
  bubbles: {
    nv_talk: { at: [-190, 60] },
    zha_talk: { at: [190, 60], who: ['da', 'zha', 'lu'], tail: 'right' },
    zhua_talk: { at: [-20, 60], who: 'nv' },
  },
  lines: {
    '10001': ['nv_talk', '哪吒，你别跑，我追你三座山了'],
    '10002': ['zha_talk', '三座山还追，肯定是来讨债的'],
    win: ['nv_talk', '大叔，见过哪吒吗'],
    win2: ['zha_talk', '没见过，听说他特别帅'],
    win3: ['nv_talk', '他钱包掉了，我想还他'],
    lose: ['zhua_talk', '找到啦，你变啥我都认得'],
  },
  vain: { ding: ['zha_talk', '这宝鼎能炼东西，炼谁呢'], zha: { ding: ['zha_talk', '别炼我，我是藕做的'] } },
  steps: [
    {
      asks: ['nv_talk', '他坐不住，荷塘边会动的就是他'],
      cards: {
        hehua: ['变荷花', 'icon:lotus', missed('咦，只有一朵荷花', '我本来就是藕做的')],
        wenzi: ['变蚊子', 'icon:mosquito', [['nv_talk', '啪，讨厌的蚊子']]],
        qingwa: ['变青蛙', 'icon:frog', [['nv_talk', '青蛙，走开走开']]],
      },
    },
    {
      asks: ['nv_talk', '他那张脸又白又亮，我一眼就认得'],
      cards: {
        zhen: ['扎一针', 'icon:syringe', missed('这孩子脸肿了，不是他', '帅脸先借出去一会')],
        caoyao: ['美白草药', 'icon:herb', '抹完更白了，她看过来了'],
        xiandan: ['仙丹', 'elixir', '坏了，我开始发光了'],
      },
    },
    {
      asks: ['nv_talk', '藏哪棵树后都没用，得交他手上'],
      hides: ['after_zhen'],
      cards: {
        lunzi: ['风火轮', 'fireWheel', missed('刚过去的是啥，外卖吗', '超速了，罚单寄给我爹')],
        changqiang: ['长枪', 'spear', '太长了，树后面藏不住'],
        huntianling: ['混天绫', 'ribbon', '大红的，三里外都看见'],
      },
    },
    {
      asks: ['nv_talk', '地上翻遍了，地下也叫人挖了'],
      hides: ['after_lunzi'],
      cards: {
        xiangyun: ['祥云', 'cloud', missed('这朵云，怎么长脚了', '对不起，我有点恐高')],
        tudun: ['土遁', 'soil', '底下有人在挖，一锄头一个包'],
        tangquan: ['变糖圈', 'icon:doughnut', [['nv_talk', '谁乱丢甜甜圈，飞走']]],
      },
    },
    {
      asks: ['nv_talk', '两个小揪揪，戴啥都鼓出来'],
      cards: {
        toufa: ['松开头发', 'comb', missed('小姐姐，见过哪吒吗', '嗯嗯，往那边去了'), [], ['hair']],
        maozi: ['戴皇冠', 'icon:crown', '揪揪把皇冠顶起来了'],
        fadai: ['蝴蝶结', 'icon:ribbon', '揪揪更显眼了'],
      },
    },
    {
      asks: ['nv_talk', '我有照妖镜，变啥都没用'],
      tips: '拖动宝鼎到莲藕，|选“炼过的莲藕”',
      cards: {
        lianou: ['莲藕', 'lotusRoot', '生的不行，一照还是我'],
        mianju: ['面具', 'icon:performing-arts', '镜子不看脸，看骨头'],
        huzi: ['白胡子', byItself({ look: 'longBeard', color: '#c9ced9' }), '胡子是假的，镜子笑了'],
      },
      of: ['lianou'],
      made: { dinglian: ['炼过的莲藕', 'cauldron', '炼一炼，长大一点再出来'] },
    },
  ],
  cues: {
    ask: { nv: 'daiji', zha: 'daiji' },
    right: { nv: 'zhao', zha: 'hao' },
    wrong: { nv: 'daiji', zha: 'huai' },
    hehua: { ...past, he: true, zha: false },
    hehua_2: { nv: { x: -230 }, he: false, zha: true },
    zhen: past,
    zhen_2: back,
    lunzi: { nv: { x: 20 }, zha: { x: -250 } },
    lunzi_2: back,
    xiangyun: { nv: { x: 20 }, yun: true },
    xiangyun_2: { nv: { x: -230 } },
    toufa: past,
    toufa_2: back,
    scene5: { yun: false },
    wenzi: { wen: { x: -560, y: 500 } },
    qingwa: { wa: { x: -560, y: 500 } },
    tangquan: { tang: { x: -560, y: 500 } },
    dinglian: { zha: false, lu: true },
    win: { lu: false, da: true },
    lose: { nv: { x: 0 }, zhua: true },
  },
  game: {
    scene1: group({
      shan: picture(land),
      shan2: window([744, COVERED.height], { land2: picture(land) }, { at: [-742, 0], scale: [-1, 1] }), // mirrored, it has no seam
      shan3: window([744, COVERED.height], { land3: picture(land) }, { at: [-1484, 0] }),
      tang1: picture(pond, { at: [190, -295] }),
    }),
    scene3: group({ lin: picture(backdrop('forest')) }, { hidden }),
    scene5: group({ cun: picture(backdrop('village')) }, { hidden }),
    zha: figure(nezha, { at: [170, -400], scale: 0.98 }),
    yun: picture('cloud', { at: [180, -172], size: [420, 390], hidden }),
    he: picture('icon:lotus', { at: [170, -320], size: 170, hidden }),
    wen: group({ after_wenzi: picture('icon:mosquito', { size: 110, hidden }) }, { at: [120, -180] }),
    wa: group({ after_qingwa: picture('icon:frog', { size: 130, hidden }) }, { at: [120, -330] }),
    tang: group({ after_tangquan: picture('icon:doughnut', { size: 120, hidden }) }, { at: [120, -250] }),
    lu: group(
      { huo: picture('fire', { at: [0, 0], size: 150 }), guo: picture('cauldron', { at: [0, 110], size: 230 }) },
      { at: [170, -400], hidden },
    ),
    da: figure(grown, { at: [170, -400], scale: 0.98, hidden }),
    nv: figure(girl, { at: [-230, -400], scale: 0.98 }),
    zhua: picture(drawProp('scratches', { color: '#ffd9bd' }), { at: [170, -238], size: 72, hidden }),
  },
  boxes: {
    ding: carried('cauldron', { at: [318, -352], size: 110 }),
  },
});
