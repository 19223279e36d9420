// A pale woman with a red mouth weeps, hisses and wants her bag back. She is no vampire: what she eats is too hot for her.

import { dot, oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { balloon, clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * He is placed twice in the first scene, as `jingkong` and as the hidden `liulei`, which starts in
 * the crying act. When he tastes the evidence the level hides one and shows the other, so both
 * need the same place and scale or he would jump. A third figure, `wang5`, comes when the first
 * question is answered wrongly.
 */
const wang = person('clerk', {
  wears: 'cardigan',
  color: 'orange',
  hair: 'short',
  mood: 'scared',
  acts: { animation: { motion: 'scared', mood: 'scared' }, liulei: { motion: 'cry', mood: 'cry' } },
});
/**
 * The red around her mouth is a slot of its own, so that `ca` can hide it: the level plays that
 * act when she is wiped, and the other acts leave the red on. `ku2` is her crying once the bag is
 * open and again when the handkerchief is put back, `ku3` her pleading while it is lifted. The
 * video and the mirror show portraits of this same drawing.
 */
const pale = person('beauty', {
  skin: 'pale',
  hair: 'long',
  color: 'black',
  mood: 'evil',
  slots: {
    cape: { look: 'cape', color: 'wine' },
    oil: { icon: 'draw:stain', color: 'red', at: 'face', size: 62, dy: 34 },
  },
  acts: {
    animation: { motion: 'haunt', mood: 'cry' },
    ku2: { motion: 'shake', mood: 'cry' },
    ku3: { motion: 'pray', mood: 'cry' },
    ca: { motion: 'still', mood: 'worried', hides: ['oil'] },
  },
});
/**
 * Used twice: clean, as the cloth the player drags, and as the ground of the oily one below, so
 * that both are plainly the same handkerchief.
 */
const handkerchief = drawProp('handkerchief', { color: '#9fd6f5' });
/** After her mouth has been wiped with it. */
const oilyHandkerchief = drawing(() => {
  // The drops are placed by the cloth's own box, so they stay on it if the prop's measurements
  // change. The same box is handed on as that of the finished drawing, which keeps both
  // handkerchiefs equal in size.
  const { x, y, width, height } = handkerchief.box();
  // Places are shares of the box, counted from its x and y, and the size is a share of its width
  // alone. In a box of 100 by 100 that begins at 0, the first drop below lies at (46, 32) with a
  // size of 24.
  const drop = (across: number, down: number, size: number, color: string) =>
    dot(x + width * across, y + height * down, width * size, color);
  // The cloth comes first because SVG paints in order, and drops written before it would be
  // covered.
  return (
    handkerchief.svg() +
    drop(0.46, 0.32, 0.24, '#f2574f') +
    drop(0.66, 0.46, 0.16, '#f2574f') +
    drop(0.22, 0.5, 0.08, '#f58a3c') +
    drop(0.78, 0.2, 0.07, '#f58a3c')
  );
}, handkerchief.box);
/** With drops of oil on it, as they float on a hot soup. */
const redOil = drawing(
  () =>
    oval(64, 34, 62, 22, '#d9372c') +
    oval(22, 50, 18, 9, '#d9372c') +
    dot(44, 30, 9, '#ff9a3d') +
    dot(72, 40, 6, '#ff9a3d') +
    dot(92, 28, 8, '#ff9a3d') +
    dot(64, 22, 4, '#ffc46b') +
    dot(22, 50, 4, '#ff9a3d'),
  () => ({ x: 0, y: -6, width: 128, height: 66 }),
);
/**
 * The outer two mirror each other, 34 to either side and turned by 10 and -10, while the middle
 * one is upright and slightly larger.
 */
const emptyBags = collage(
  [drawProp('snackBag', { color: 'red' }), -34, 4, 84, 10],
  [drawProp('snackBag', { color: 'red' }), 34, 4, 84, -10],
  [drawProp('snackBag', { color: 'red' }), 0, -4, 88],
);
/** Her face in the glass. */
const inMirror = collage(['compact', 0, 0, 100], [portrait(pale, '#bdeaff'), 0, 16, 56]);
/**
 * Her place in the park. The handkerchief's drop area and the `oil` clue take only the x from it:
 * the area is centred at x = 60 and the oil at 60 - 66 = -6. Their heights, -92 and -300, are
 * written out, so if she is moved up or down, or scaled, the area no longer meets her face until
 * it is changed too.
 */
const HER = [60, -430] as const;
/**
 * Shared by both questions, whichever answer was wrong.
 */
const HOT = '您也被辣哭了，是否复活';

/**
 * The number of clues is tied to the level class. The first scene has five, and `tears` appears
 * when the other four are listed; the second has seven, and she comes when six are listed, leaving
 * `oil` for last. Whoever adds or removes a clue must change those counts there. Each bag is drawn
 * closed and open in the same place under a separate tap area of 140 by 140, slightly larger than
 * the picture, and opening swaps the two. The second question carries a `trap` hint because its
 * way out is the bag and not an answer.
 */
export default clueHunt({
  id: 25478,
  name: '陌生女人的包',
  levelType: '找茬',
  view: { at: [0, -110], width: 720 },
  TimerNum: 300,
  teller: 'man',
  bubbles: { talkHer: { at: [100, 105], who: 'xixuegui', mood: 'sad' } },
  lines: {
    call: ['', '电话响了，那头嘶嘶的：我的包', 3],
    early: ['', '别人的包，先别乱翻', 2],
    busy: ['', '她光顾着哭，先找找为啥', 2.5],
    '2_right': ['', '不跑也不打，包里有块手帕', 2.5],
    wiped: ['', '擦下来了，这手帕上是什么', 2.5],
    comes: ['talkHer', '嘶，哈，我的包', 2],
    win1: ['talkHer', '辣死我了，有水吗', 2],
    win2: ['', '水没有，辣条还剩一袋', 2.5],
    win3: ['talkHer', '那也行', 1.5],
  },
  sounds: { zip: { sound: 'zip' }, wipe: { sound: 'swipe' }, sob: { sound: 'girlCry' } },
  scenes: {
    1: {
      title: '查查这个包',
      opens: ['失物招领处半夜收到一个包\n包底渗出来红红的东西', 3.5],
      picture: {
        office: picture(backdrop('office', 'night')),
        jingkong: figure(wang, { at: [-235, -430], scale: 0.95 }),
        liulei: figure(wang, { at: [-235, -430], scale: 0.95, starts: 'liulei', hidden: true }),
        desk1: picture('table', { stands: [120, -433], scale: 1.35 }),
      },
      clues: {
        tears: clue(
          'icon:droplet',
          { at: [-125, -10], size: 80, of: 'liulei', hidden: true },
          '眼泪',
          '小王舔了一口证物，当场哭了',
          '找齐四条线索，|点击小王的眼泪',
        ),
        packs: clue(
          emptyBags,
          { at: [222, -145], size: 120, hidden: true },
          '红袋子',
          '包里全是红袋子，空的，舔得反光',
          '点击桌上的包，再|点击红袋子',
        ),
        stain1: clue(
          redOil,
          { at: [0, -177], size: [140, 72] },
          '红印子',
          '桌上一滩红的，漂着一层油',
          '点击桌上的红印子',
        ),
        receipt1: clue(
          'icon:receipt',
          { at: [60, -404], size: 90 },
          '小票',
          '小票写着：概不退换，也不给水',
          '点击地上的小票',
        ),
        video: clue(
          'cctv',
          { at: [-130, 180], size: 110 },
          '监控',
          '监控里她满嘴红，一路嘶嘶吸气',
          '点击窗户上的监控，|看完再点一下',
          {
            seen: picture(portrait(pale, '#8c93b8'), { at: [0, 80], size: 430 }),
            time: words('23:59  末班车', { letters: 44, color: '#ffffff' }, { at: [0, -200] }),
          },
        ),
      },
      above: {
        qiandai1: picture('icon:handbag', { at: [125, -140], size: 130 }),
        qiandai2: picture(drawProp('icon:handbag', { open: 1 }), { at: [125, -140], size: 130, hidden: true }),
        baobaoClick: area([140, 140], { at: [125, -140] }),
      },
      question: {
        asks: '包里还剩最后一袋，怎么办',
        right: '给她送去',
        wrong: '尝一口',
        answer: '小王没拦住，现在两个人一起哭',
        comes: 'wang5',
        revive: HOT,
      },
    },
    2: {
      title: '把包还给她',
      opens: ['她约在半夜的公园\n路灯一闪，她就站在那', 3],
      picture: {
        park: picture(backdrop('park', 'night')),
        lamp2: picture('streetLamp', { stands: [-107, -281], scale: 0.95 }),
        dengguang: picture('lightBeam', { stands: [-60, -330], size: [330, 420], opacity: 110 }),
        xixuegui: figure(pale, { at: HER, scale: 0.78 }),
      },
      clues: {
        fan2: clue(
          'icon:folding-hand-fan',
          { at: [-60, -404], size: 96 },
          '扇子',
          '大半夜的，她刚拿它往嘴里扇风',
          '点击地上的扇子',
        ),
        garlic: clue(
          'icon:garlic',
          { at: [-160, -404], size: 90 },
          '大蒜',
          '地上有蒜，她刚就着吃了两瓣',
          '点击地上的大蒜',
        ),
        pond: clue(
          'icon:fountain',
          { at: [-270, -300], size: 150 },
          '喷泉',
          '她刚喝过喷泉的水，喝到喷泉都喘气',
          '点击左边的喷泉',
        ),
        glass: clue(inMirror, { at: [205, -238], size: 80 }, '镜子', '镜子照得出她，就是嘴有点肿', '点击长椅上的镜子'),
        nails: clue(
          'icon:lipstick',
          { at: [150, -404], size: 84 },
          '口红',
          '口红还是新的，她的嘴是自己红的',
          '点击地上的口红',
        ),
        oil: clue(
          oilyHandkerchief,
          { at: [HER[0] - 66, -300], size: 96, hidden: true, has: [component('NodeAnimation', { motion: 'beat' })] },
          '辣油',
          '擦下来的不是血，是辣油',
          '点击她的包，|拖动手帕到她脸上，|点击手帕',
        ),
        word: clue(
          balloon('谁谁谁'),
          { at: [170, 30], size: 130 },
          '她的话',
          '她舌头都直了，冲我喊：谁，谁，谁',
          '点击她说的话',
        ),
      },
      above: {
        bag2: picture('icon:handbag', { at: [255, -375], size: 120 }),
        bag2Open: picture(drawProp('icon:handbag', { open: 1 }), { at: [255, -375], size: 120, hidden: true }),
        koudaiclick: area([140, 140], { at: [255, -375] }),
        xxgtou: area([160, 160], { at: [HER[0], -92] }),
        shoupo: picture(handkerchief, {
          at: [275, -270],
          size: 100,
          hidden: true,
          has: [component('NodeAnimation', { motion: 'beat' })],
        }),
      },
      question: {
        asks: '她张着红嘴扑过来了，怎么办',
        right: '快跑',
        wrong: '扔大蒜',
        answer: '怕什么，她就想分你一口辣的',
        revive: HOT,
        trap: '别选，点击她的包，拖动手帕到她脸上',
      },
    },
  },
  wrong: {
    her5: figure(pale, { at: [0, -600], scale: 1.1, hidden: true }),
    wang5: figure(wang, { at: [0, -600], scale: 1.1, starts: 'liulei', hidden: true }),
  },
  kill: struckBy('icon:hot-pepper'),
});
