// Her mother's blind date went wrong twenty years ago. The daughter
// goes back and makes her so splendid that the wrong man wants her.

import { dot, path, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

const DRESS = { color: 'black', neck: 'v', sleeve: 'short', length: 0.8, flare: 24, sash: 'gold' } as const;
const QUILTED = { color: 'red', loose: 1, ease: 12, length: 0.22, gap: 2, trim: 'white' } as const;
const TROUSERS = { color: 'red', print: 'flowers', printColor: 'yellow', flare: 4, ease: 4 } as const;

const oxCart = collage(['carriage', -50, 0, 150], ['icon:ox', 75, 0, 110]);

/** A door through time. */
const portal = drawing(
  () =>
    repeat(5, i => dot(0, 0, 150 - i * 28, ['#6b4bd1', '#8f6bf0', '#5fb8ff', '#a9e4ff', '#ffffff'][i]!)) +
    repeat(6, i => {
      const angle = (i * Math.PI) / 3;
      const [x, y] = [Math.cos(angle), Math.sin(angle)];
      return path(
        `M${x * 146} ${y * 146}Q${x * 90 - y * 70} ${y * 90 + x * 70} ${-y * 30} ${x * 30}`,
        'none',
        'stroke="#ffffff" stroke-width="7" stroke-linecap="round" opacity=".6"',
      );
    }),
  () => ({ x: -150, y: -150, width: 300, height: 300 }),
);

const mother = person('woman', {
  hair: 'messy',
  hairColor: 'black',
  wears: 'raggedDress',
  shoes: 'flats',
  shoeColor: 'brown',
  slots: { yandai: { look: 'eyeBags' }, hui: { look: 'dirty' } },
  acts: {
    at_there: { motion: 'cry', mood: 'cry' },
    at_over: { motion: 'still', mood: 'happy' },
    at_won: { motion: 'still', mood: 'shocked' },
    at_who: { motion: 'lookAround', mood: 'neutral' },
    at_end: { motion: 'still', mood: 'shy' },
    at_end_2: { motion: 'still', mood: 'love' },
    at_lost: { motion: 'cry', mood: 'cry' },
  },
});
const daughter = person('schoolgirl', {
  acts: {
    at_start_2: { motion: 'think', mood: 'worried' },
    at_start_3: { motion: 'point', mood: 'happy' },
    at_there_2: { motion: 'handsOnHips', mood: 'happy' },
    at_right: { motion: 'clap', mood: 'joy' },
    at_wrong: { motion: 'coverEyes', mood: 'worried' },
    at_won_2: { motion: 'no', mood: 'angry' },
    at_who: { motion: 'lookAround', mood: 'worried' },
    at_end_3: { motion: 'jump', mood: 'joy' },
    at_lost_3: { motion: 'scared', mood: 'shocked' },
  },
});
const father = person('worker', {
  mood: 'shy',
  slots: { hat: { look: 'sweat' }, pump: { icon: 'wrench', at: 'handRight', size: 90 } },
  acts: {
    at_start_3: { motion: 'point', mood: 'happy' },
    at_end: { motion: 'talk', mood: 'shy' },
    at_end_2: { motion: 'still', mood: 'love' },
  },
});
/** The same man, before she knows him. */
const mechanic = person('worker', {
  slots: { hat: { look: 'sweat' }, pump: { icon: 'wrench', at: 'handRight', size: 90 } },
});
const spins = component('NodeAnimation', { motion: 'beat', size: 9, seconds: 1.2 });

export default dressUpScene({
  id: 27652,
  loses: BY_PANELS,
  name: '穿越去救妈妈',
  title: '帮年轻的妈妈去相亲',
  set: { doubleTapSeconds: 0.6 },
  levelType: '变美',
  copies: ['jiesuan_nv'],
  sounds: { there: { sound: 'sparkle' } },
  view: {
    at: [0, -165],
    width: 700,
    of: {
      village0: picture(backdrop('village')),
      ma0: figure(mother, { at: [-90, -540] }),
      nver0: figure(daughter, { at: [200, -520], scale: 0.9 }),
    },
  },
  bubbles: {
    ba_talk0: { at: [-190, 20], who: 'ba0' },
    nver_talk0: { at: [30, -50], who: 'nver_move', tail: 'right' },
    nv_talk: { at: [-10, 0] },
    nver_talk: { at: [300, -110], tail: 'right' },
    nan_talk: { at: [-230, 30], who: 'jiesuan_nan1', mood: 'happy' },
    nver_talk2: { at: [290, -110], who: 'nver2', tail: 'right' },
    nv_talk2: { at: [50, 10], who: 'jiesuan_nv' },
    ba_talk: { at: [-115, 10], mood: 'shy' },
  },
  speaks: 'nv_talk',
  vain: {
    kc_csm_box: ['nver_talk0', '拉我一把，我自己不敢进'],
    jiesuan_nv: ['nver_talk2', '得他过来，他腿软，你拉他一把'],
  },
  lines: {
    start: ['nver_talk0', '爸，妈当年相亲，把人家吓跑了'],
    start_2: ['nver_talk0', '那可不行，没有相亲哪来的我'],
    start_3: ['ba_talk0', '门修好了，通二十年前，你去帮帮她'],
    start_4: ['nver_talk0', '时光门开了，我去给妈打扮'],
    there: ['nv_talk', '我这样，谁能看上我呀'],
    there_2: ['nver_talk', '别哭，我是，呃，路过的'],
    over: ['nver_talk', '妈，不是，姐姐，去吧'],
    won: ['nan_talk', '美女，我家有八头牛，跟我走吧'],
    won_2: ['nver_talk2', '不行不行，他不是我爸'],
    who: ['nver_talk2', '我爸呢，那边修车的，快过来'],
    end: ['ba_talk', '我，我就借个打气筒'],
    end_2: ['nv_talk2', '借吧，还一辈子就行'],
    end_3: ['nver_talk2', '成了，我回去写作业了'],
    lost: ['nan_talk', '打扰了，我找的是相亲的'],
    lost_2: ['nv_talk2', '我就是呀'],
    lost_3: ['nver_talk2', '坏了，我的手怎么变透明了'],
    nothing: ['nver_talk', '别愣着，你愣一下我就少一岁'],
  },
  steps: [
    {
      asks: '眼睛哭肿了，光遮着可不行',
      left: ['鸡蛋', 'icon:egg', '滚一滚就消了，滚完还能吃', [], ['yandai']],
      right: ['墨镜', 'icon:sunglasses', '他准问我，你是谁的保镖', { look: 'sunglasses' }],
      answer: 'left',
    },
    {
      asks: '脸让灶熏黑了，井又干了',
      left: ['牛奶', 'milkCarton', '白了，猫一直跟着我', [], ['hui']],
      right: ['肥皂', 'icon:soap', '没有水，越搓越匀', { look: 'freckles' }],
      answer: 'left',
    },
    {
      asks: '头发燎了，他还要请我喝热茶',
      hides: ['hair'],
      left: ['方便面', 'icon:steaming-bowl', '挺卷的，一见热水就塌', { hair: 'curly', color: 'blonde' }],
      right: ['假发', 'wig', '真洋气，电影里才有', { hair: 'wavy', color: 'chestnut' }],
      answer: 'right',
    },
    {
      asks: '脸上抹点啥，一笑别掉碗里',
      left: ['面粉', 'sack', '一笑，清汤变奶汤了', { look: 'facePaint', color: 'white' }],
      right: ['化妆品', 'makeup', '镜子里这人是谁，真俊', [{ look: 'makeup' }, { look: 'lipstick' }]],
      answer: 'right',
    },
    {
      asks: '太阳真大，可我得露着脸',
      left: ['草帽', 'head', '凉快，他只能跟帽檐相亲', { look: 'strawHat' }],
      right: ['耳环', 'earrings', '叮叮当当的，那边修车的抬头了', { look: 'earrings', color: 'gold' }],
      answer: 'right',
    },
    {
      asks: '胳膊凉，可腰得看得见',
      left: ['披帛', 'alone', '一走路就飘，像画上的', { look: 'scarf', color: 'pink' }],
      right: ['大棉袄', outfit('coat', QUILTED), '暖和，腰呢，谁看见我腰了', { wear: 'coat', ...QUILTED }],
      answer: 'left',
    },
    {
      asks: '下摆让鸡啄过，它专啄花的',
      hides: ['clothes', '大棉袄'],
      left: [
        '花棉裤',
        outfit('trousers', TROUSERS),
        '鸡又来了，这回带着全家',
        [
          { wear: 'trousers', ...TROUSERS },
          { wear: 'top', color: 'green', sleeve: 'long' },
        ],
      ],
      right: ['黑色长裙', outfit('dress', DRESS), '修车的又打爆一个胎，咋回事', { wear: 'dress', ...DRESS }],
      answer: 'right',
    },
    {
      asks: '他高我一头，说话得够得着',
      hides: ['shoes'],
      left: ['胶鞋', 'alone', '挺稳，我跟他的扣子聊了半天', { shoes: 'boots', color: 'green' }],
      right: [
        '白色高跟鞋',
        drawProp('highHeel', { color: 'white' }),
        '踩土里拔不出来，但好看',
        { shoes: 'heels', color: 'white' },
      ],
      answer: 'right',
    },
    {
      asks: '单车不气派，要是能改个字就好了',
      left: ['单车', 'icon:bicycle', '链子掉了，衣服也绞进去了'],
      right: ['牛车', oxCart, '牛说它只去东边吃草'],
      third: ['宝牛汽车', 'icon:automobile', '改一个字，牛都不用喂了'],
      opening: 'double',
      stands: 'left',
      tips: '双击“单”字，变为宝牛汽车。|左滑角色',
      answer: 'third',
    },
  ],
  s1: {
    village: picture(backdrop('village')),
    xiuche: figure(mechanic, { at: [-312, -335], scale: 0.36 }),
    xiuche_che: picture('icon:bicycle', { stands: [-250, -345], size: 92 }),
    after_9_0: picture('icon:automobile', { stands: [-190, -470], size: 330, hidden: true }),
    after_9_1: picture('icon:bicycle', { stands: [-190, -480], size: 270, hidden: true }),
    after_9_2: picture(oxCart, { stands: [-205, -460], size: 320, hidden: true }),
    nver: figure(daughter, { at: [305, -500], scale: 0.8 }),
    nv: figure(mother, { at: [0, -540] }),
    after_2_1: picture('cat', { stands: [95, -548], size: 90, hidden: true }),
    after_7_1: group(
      {
        ji1: picture('icon:rooster', { stands: [180, -545], size: 96 }),
        ji2: picture('icon:chicken', { stands: [250, -560], size: 70 }),
        ji3: picture('icon:front-facing-baby-chick', { stands: [310, -550], size: 50 }),
      },
      { hidden: true },
    ),
    jia: group({
      livingRoom: picture(backdrop('livingRoom')),
      ba0: figure(father, { at: [-230, -520], scale: 0.96 }),
      kc_csm_box: area(
        [260, 300],
        { at: [235, -250] },
        { after_start_4: picture(portal, { size: 280, has: [spins], hidden: true }) },
      ),
      nver_move: figure(daughter, { at: [10, -540], scale: 0.92 }),
    }),
  },
  s2: {
    village2: picture(backdrop('village', 'evening')),
    tree: picture('tree', { stands: [-290, -330], size: 260 }),
    jiesuan_nan1: figure(
      person('boss', {
        acts: { at_won: { motion: 'give', mood: 'love' }, at_lost: { motion: 'bow', mood: 'scared' } },
      }),
      { at: [-560, -520], scale: 0.98 },
    ),
    ba: figure(father, { at: [-115, -540], hidden: true }),
    jiesuan_nv: figure(mother, { at: [60, -540] }),
    nver2: figure(daughter, { at: [295, -510], scale: 0.8 }),
    ba_move: figure(father, { at: [-250, -520], scale: 0.9, hidden: true }),
    che: picture('icon:bicycle', { stands: [-262, -550], size: 207, hidden: true }),
  },
});
