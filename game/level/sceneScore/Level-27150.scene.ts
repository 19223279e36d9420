// Her boyfriend whispers with a stewardess for half the flight. She makes herself up and leaves him, and the loudspeaker
// cancels what the two had planned: his proposal.

import { dot, pair, scatter } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

const hidden = true;
const beats = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 0.9 });

const DRESS = { wear: 'modern', color: 'grey' } as const;
/** What wax and cream leave on her legs. */
const SWOLLEN = { look: 'stockings', color: '#f48f84' } as const;
const rash = (leg: number) =>
  drawing(() =>
    pair(s =>
      scatter('-9,-44 8,-34 -2,-20 -12,-6 10,-4 0,10 -9,24 9,30 -1,44', ([x, y]) =>
        dot(s * (leg + x), y, 5, '#e0475a'),
      ),
    ),
  );
const RASH = { at: 'feet', dy: -84 } as const;
const her = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'nothing',
  shoes: 'slippers',
  pose: 'sit',
  mood: 'worried',
  idle: 'kan',
  slots: {
    pang: { body: 'round' },
    yipang: { ...DRESS, build: 'round' },
    shou: { body: 'normal', hidden },
    yishou: { ...DRESS, hidden },
    pi: { look: 'spots' },
    tuimao: { look: 'legHair', build: 'round' },
    hongzhong: { ...SWOLLEN, hidden },
    guomin: { ...RASH, icon: rash(36), size: 100, hidden },
    jing: { icon: 'mirror', at: 'handRight', size: 84, hidden },
    yanlei: { look: 'tears', hidden },
    fenshouxin: { icon: 'broken-heart', at: 'handRight', size: 84, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    // As she thinks that she looks.
    kan: {
      motion: 'lookAround',
      mood: 'worried',
      shows: ['shou', 'yishou', 'jing'],
      hides: ['pang', 'yipang', 'pi', 'tuimao'],
    },
    zou: { motion: 'wave', mood: 'smug', pose: 'stand', shows: ['fenshouxin'] },
    qiu: { motion: 'pray', mood: 'cry', shows: ['yanlei'] },
    at_win4: { motion: 'scared', mood: 'shocked', pose: 'stand' },
  },
});
const him = person('man', {
  wears: 'casual',
  color: 'blue',
  hair: 'spiky',
  slots: { chi: { icon: 'draw:tapeMeasure', at: 'handRight', size: 84, hidden } },
  acts: {
    liao: { motion: 'talk', mood: 'wink' },
    liang: { motion: 'give', mood: 'happy', view: 'left', shows: ['chi'] },
    kan: { motion: 'clap', mood: 'love' },
    ku: { motion: 'cry', mood: 'cry' },
    fan: { motion: 'no', mood: 'angry' },
  },
});
const stewardess = person('policewoman', {
  hair: 'bun',
  wears: 'blouseAndSkirt',
  color: 'wine',
  mood: 'happy',
  slots: { hat: { look: 'captainHat' }, sijin: { look: 'scarf', color: 'red' } },
  acts: { liao: { motion: 'talk', mood: 'wink' }, guang: { motion: 'phone', mood: 'sad' } },
});

export default makeOverScene({
  id: 27150,
  name: '他在和空姐聊天',
  title: '帮她变美引起他注意',
  loses: { at: 'end', tells: 'last' },
  levelType: '变美',
  who: 'nv1',
  speaks: 'nv_talk',
  errorTipOf: (_step, tip) => `你已操作失误，请重新开始（${tip}）`,
  view: { at: [30, 0], width: 740 },
  bubbles: {
    nv_talk: { at: [-185, 210], who: 'nv1' },
    nan_talk: { at: [90, 165], tail: 'right' },
    kong_talk: { at: [275, 170], who: 'kongjie', tail: 'right', voice: 'girl' },
  },
  vain: {
    kongjie: ['kong_talk', '女士，请系好安全带'],
    after_jianfei: { kongjie: ['kong_talk', '女士，扣得真好，别乱动'] },
  },
  lines: {
    '10001': ['nv_talk', '他跟空姐聊半天了，还偷偷量我手指'],
    '10002': ['nv_talk', '我也要变美，等我照个镜子'],
    win: ['nan_talk', '宝贝你今天真好看'],
    win2: ['nv_talk', '肤浅，我们分手吧'],
    win3: ['kong_talk', '各位旅客，原定的求婚取消了'],
    win4: ['nv_talk', '等等，求婚能改签吗'],
    lose: ['nv_talk', '亲爱的，你的纸巾准备好了吗'],
    lose2: ['nan_talk', '别闹，我这儿正忙着呢'],
  },
  steps: [
    {
      asks: '妈耶，头发梳不动，也没热水洗',
      tips: '步骤一：点选吹风机',
      hides: ['hair'],
      cards: {
        chuifeng: ['吹风机', 'hairDryer', '好了，比外面的云还蓬', { hair: 'wavy', color: 'brown' }],
        xifa: [
          '洗发水',
          'pumpBottle',
          '飞机上没热水，泡沫只能留着',
          [
            { hair: 'tangled', color: 'brown' },
            { icon: 'draw:foam', at: 'head', size: 150, dy: 50 },
          ],
        ],
        shuzi: [
          '梳子',
          'comb',
          '梳子断在里面了，头发没事',
          [
            { hair: 'tangled', color: 'brown' },
            { icon: 'draw:comb', at: 'head', size: 90, dy: 30 },
          ],
        ],
      },
    },
    {
      asks: '脸又干又花，两样合在一起才行',
      tips: '步骤二：拖动精华和粉底组合成精华+粉底，|点选精华+粉底',
      hides: ['pi'],
      cards: {
        jinghua: ['精华', 'perfume', '亮得机长戴墨镜了，斑还在', { look: 'spots' }],
        fendi: ['粉底', 'compact', '一个喷嚏全飞了，脸太干', { look: 'facePaint', color: 'white' }],
        huanggua: ['黄瓜', 'icon:cucumber', '放下，那是我的飞机餐', { icon: 'cucumber', at: 'face', size: 80 }],
      },
      of: ['jinghua', 'fendi'],
      made: {
        jingfen: ['精华+粉底', together('perfume', 'compact'), '抹匀了，护照都不认识我了', { look: 'makeup' }],
      },
    },
    {
      asks: '腿毛勾住座椅了，不能喊，也等不了',
      tips: '步骤三：点选刮毛刀',
      hides: ['tuimao'],
      cards: {
        guamao: ['刮毛刀', 'icon:razor', '腿自由了，他咋又在看我手指'],
        lazhi: ['脱毛蜡纸', 'tape', '我喊了一声，机长以为撞鸟了', { ...SWOLLEN, build: 'round' }],
        tuomao: ['脱毛膏', 'tube', '要等半小时，飞机都落地了', { ...RASH, icon: rash(58), size: 140, dy: -76 }],
      },
    },
    {
      asks: '安全带扣不上了，要动也要管住嘴',
      tips: '步骤四：拖动哑铃和饮食组合成合理减肥，|点选合理减肥',
      hides: ['pang', 'yipang', 'lazhi', 'tuomao'],
      cards: {
        yaling: [
          '哑铃',
          'dumbbell',
          '练过头了，空姐喊我搬行李',
          [{ body: 'muscular' }, { ...DRESS, build: 'muscular' }, { icon: 'draw:dumbbell', at: 'handLeft', size: 90 }],
        ],
        yinshi: [
          '饮食',
          'icon:bento-box',
          '三根菜叶，风一吹我就飘了',
          [{ body: 'slim' }, DRESS, { icon: 'draw:dizzy', at: 'head', size: 110 }],
        ],
        shengzi: ['绳子', 'rope', '勒这么紧，比安全带还安全', [{ body: 'normal' }, DRESS, { look: 'rope' }]],
      },
      of: ['yaling', 'yinshi'],
      made: {
        jianfei: [
          '合理减肥',
          together('dumbbell', 'icon:bento-box'),
          '安全带扣上了，还多出一截',
          [{ body: 'normal' }, DRESS, { look: 'belt', color: 'navy' }],
        ],
      },
    },
    {
      asks: '最后换个迷人造型，全舱都得看我',
      tips: '步骤五：点选御姐装',
      hides: ['shoes'],
      cards: {
        yujie: [
          '御姐装',
          outfit('evening', { color: 'red' }),
          '经济舱自动升成头等舱了',
          [
            { wear: 'evening', color: 'red' },
            { shoes: 'heels', color: 'gold' },
          ],
          ['yaling_2', 'yinshi_2', 'shengzi_2', 'jianfei_2', 'jianfei_3', 'hongzhong', 'guomin'],
        ],
        suyan: ['素颜妆', 'lipstick', '画了一小时，跟没画一样', { shoes: 'sneakers' }, ['jingfen', 'fendi']],
        xiezhuang: [
          '卸妆水',
          'bottle',
          '刚画好的，你给我洗了',
          [{ shoes: 'sneakers' }, { look: 'wet' }],
          ['jingfen', 'fendi'],
        ],
      },
    },
  ],
  cues: {
    '10001': { nv1: 'kan', nan: 'liang', kongjie: 'liao' },
    '10002': { nan: 'liao' },
    guamao: { nan: 'liang' },
    '4': { nan: 'liao' },
    '1': { nv1: 'animation' },
    win: { nan: 'kan' },
    win2: { nv1: 'zou', aixin: false },
    win3: { nan: 'ku', kongjie: 'guang', hua: true },
    lose: { nv1: 'qiu' },
    lose2: { nan: 'fan', aixin: false },
  },
  game: {
    jicang: picture(backdrop('aeroplane')),
    kongjie: figure(stewardess, { at: [285, -375], scale: 0.84 }),
    nan: figure(him, { at: [115, -395], scale: 0.88 }),
    zuoyi: picture('planeSeat', { stands: [-185, -395], size: 330 }),
    nv1: figure(her, { at: [-185, -405], scale: 1 }),
    aixin: picture('icon:red-heart', { at: [205, -20], size: 70, has: [beats] }),
    hua: group(
      {
        hua1: picture('icon:bouquet', { at: [215, -440], size: 120 }),
        jie: picture('icon:ring', { at: [15, -440], size: 70 }),
      },
      { hidden },
    ),
  },
});
