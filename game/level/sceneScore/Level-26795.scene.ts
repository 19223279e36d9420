// An old palace servant wants to look decent for her mistress, and overdoes it: now her mistress bows, and has no servant.

import { drawProp, outfit, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

const hidden = true;

const servant = person('oldWoman', {
  wears: 'palace',
  color: 'grey',
  mood: 'worried',
  slots: {
    bao: { look: 'spots' },
    ya: { look: 'missingTeeth' },
    huzi: { look: 'moustache', color: 'black' },
    kun: { look: 'eyeBags' },
    hong: { look: 'slap', hidden },
  },
  acts: {
    mang: { motion: 'bow', mood: 'worried' },
    gui: { motion: 'handsOnHips', mood: 'smug' },
    sao: { motion: 'bow', mood: 'sad', shows: ['hong'] },
  },
});
const mistress = person('consort', {
  mood: 'bored',
  acts: {
    bai: { motion: 'bow', mood: 'shocked' },
    chou: { motion: 'lookAround', mood: 'worried' },
    nu: { motion: 'point', mood: 'angry' },
  },
});

const wish = (what: Art | PropName) =>
  group(
    {
      yun: picture('icon:thought-balloon', { size: 290 }),
      what: picture(what, { at: [6, 24], size: 110 }),
    },
    { at: [205, 45], hidden },
  );

export default makeOverScene({
  id: 26795,
  name: '嬷嬷要见娘娘',
  title: '帮嬷嬷收拾好见娘娘',
  loses: { at: 'end', tells: 'last' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  errorTipOf: (step, tip) => `您已操作失误，请重新开始（步骤${'一二三四五六'[step - 1]}：${tip}）`,
  view: { at: [-70, -40], width: 560 },
  bubbles: {
    nv_talk: { at: [-70, 175] },
    niang_talk: { at: [240, 150], tail: 'right' },
  },
  lines: {
    '10001': ['nv_talk', '今天要化妆去见娘娘，我要好好准备一下'],
    '10002': ['nv_talk', '娘娘眼尖，弄错一样就掌嘴'],
    spoilt: ['nv_talk', '弄错了，改不回来，等着掌嘴吧'],
    win: ['nv_talk', '老嬷嬷没了，从今天起叫我金贵人', 3.5],
    win2: ['niang_talk', '金贵人吉祥'],
    win3: ['niang_talk', '那本宫的洗脚水谁打'],
    win4: ['nv_talk', '你打，给我也带一盆'],
    lose: ['niang_talk', '没规矩，这样也敢来见本宫，掌嘴', 3],
    lose2: ['nv_talk', '遵命娘娘'],
  },
  steps: [
    {
      asks: '脸干得掉渣，贴啥掉啥',
      tips: '选水光针',
      order: ['shuiguang', 'xiurong', 'huanggua'],
      cards: {
        shuiguang: [
          '水光针',
          'icon:syringe',
          '水灵了，娘娘的洗脚水还烧着呢',
          { icon: 'sparkles', at: 'face', size: 54, dx: 62, dy: 16 },
        ],
        xiurong: ['修容笔', 'icon:crayon', '这儿一道那儿一道，像地图', { look: 'contour' }],
        huanggua: ['黄瓜', 'icon:cucumber', '贴了两片，一低头掉汤里了', { look: 'cucumber' }],
      },
    },
    {
      asks: '说话漏风，三样拼成一套才行',
      tips: '拖动牙刷、口香糖到钳子组成镶牙套装，|点选镶牙套装',
      order: ['yashua', 'qianzi', 'kouxiangtang'],
      halfway: '少了一样，说话还漏风',
      hides: ['ya', 'huanggua'],
      cards: {
        yashua: ['牙刷', 'icon:toothbrush', '刷了半天，刷的是个洞', { look: 'missingTeeth' }],
        qianzi: ['钳子', 'pliers', '你是来装牙的还是来拔牙的', { look: 'missingTeeth' }],
        kouxiangtang: [
          '口香糖',
          'gum',
          '补是补上了，一说话吹泡泡',
          { icon: 'draw:bubbles', at: 'face', size: 80, dy: 40 },
        ],
      },
      of: ['yashua', 'qianzi', 'kouxiangtang'],
      made: {
        xiangya: [
          '镶牙套装',
          together('icon:toothbrush', 'pliers', 'gum'),
          '牙齐了，今晚再去啃糖葫芦',
          { look: 'teeth' },
        ],
      },
    },
    {
      asks: '这包得三样一起上，少一样都痒',
      tips: '拖动创伤膏、挤痘针、遮瑕组合成：创口处理。|点选创口处理',
      order: ['chuangshang', 'jidou', 'zhexia'],
      halfway: '少抹一样，蚊子又来加班了',
      hides: ['bao'],
      cards: {
        chuangshang: ['创伤膏', 'creamJar', '抹得太香，蚊子又回来了', { look: 'spots' }],
        jidou: ['挤痘针', 'icon:safety-pin', '别扎，蚊子刚扎过', { look: 'spots' }],
        zhexia: ['遮瑕', 'compact', '盖住了，一笑又露出来了', { look: 'spots' }],
      },
      of: ['chuangshang', 'jidou', 'zhexia'],
      made: {
        chuangkou: ['创口处理', together('creamJar', 'icon:safety-pin', 'compact'), '平了，蚊子回来都得迷路'],
      },
    },
    {
      asks: '这哪是胡子，就是毛，刮刮就行',
      tips: '点选刮毛刀',
      order: ['tixu', 'guamao', 'tuomao'],
      hides: ['huzi'],
      cards: {
        guamao: ['刮毛刀', 'icon:razor', '干净了，小太监不喊我大爷了'],
        tixu: ['剃须刀', 'shaver', '快放回去，这是皇上的', { look: 'moustache', color: 'black' }],
        tuomao: ['脱毛膏', 'tube', '胡子还在，就是掉色了', { look: 'moustache', color: 'brown' }],
      },
    },
    {
      tips: '点选亮眼套装',
      order: ['nongzhuang', 'liangyan', 'xiandai'],
      hides: ['kun'],
      cards: {
        liangyan: ['亮眼套装', 'makeup', '眼睛一亮，灯笼都省了', { look: 'lashes' }],
        nongzhuang: ['浓妆', 'lipstick', '戏班子问我唱哪出', { look: 'facePaint', color: 'red' }],
        xiandai: ['现代妆', 'icon:sunglasses', '天怎么黑了，该睡了吧', { look: 'sunglasses' }],
      },
    },
    {
      asks: '端了四十年盆，今天我当回主子',
      tips: '点选张扬套装',
      order: ['relaxinggan', 'pusu', 'zhangyang'],
      hides: ['clothes'],
      cards: {
        zhangyang: [
          '张扬套装',
          outfit('palace', { color: 'red' }),
          '走路带风，洗脚盆都不想端了',
          [{ wear: 'palace', color: 'red' }, { look: 'phoenixHat' }],
        ],
        relaxinggan: [
          '热辣性感套装',
          'icon:hot-pepper',
          '果然热辣，谁往里缝了辣椒',
          [
            { wear: 'sundress', color: 'red' },
            { icon: 'hot-pepper', at: 'head', size: 110 },
          ],
        ],
        pusu: ['朴素套装', outfit('rags'), '门口的狗都给了我半个馒头', { wear: 'rags' }],
      },
    },
  ],
  cues: {
    '10001': { nv: 'mang' },
    '1': { nv: 'animation', xiang1: true },
    '2': { xiang1: false, xiang2: true, chouqi1: true },
    '3': { xiang2: false, chouqi1: false, xiang3: true },
    '4': { xiang3: false, xiang4: true },
    '5': { xiang4: false, xiang5: true },
    '6': { xiang5: false, xiang6: true },
    sceneWon: { xiang6: false },
    sceneLost: { xiang6: false },
    win: { niang: true, jie: 'animation', yan: true, nv: 'gui' },
    win2: { jie: 'bai', yan: false },
    win3: { jie: 'chou', pen: true },
    lose: { niang: true, jie: 'nu', nv: 'animation' },
    lose2: { nv: 'sao', fen: true },
  },
  game: {
    gongli: picture(backdrop('palace', 'evening')),
    sceneWon: picture(backdrop('palace'), { hidden }),
    sceneLost: picture(backdrop('palace', 'night'), { hidden }),
    // Things that she would like to be rid of, or to have.
    xiang1: wish('icon:desert'),
    xiang2: wish('icon:tooth'),
    xiang3: wish('icon:mosquito'),
    xiang4: wish(drawProp('moustache', { color: 'black' })),
    xiang5: wish('icon:sleepy-face'),
    xiang6: wish('icon:crown'),
    yan: picture('puff', { at: [-70, -60], size: 560, hidden }),
    nv: figure(servant, { at: [-70, -405], scale: 1.02 }),
    niang: group({ jie: figure(mistress, { at: [235, -395], scale: 0.95 }) }, { hidden }),
    pen: picture('basin', { stands: [120, -420], size: 170, hidden }),
    fen: picture('dust', { at: [5, -75], size: 110, hidden }),
    chouqi1: picture('stink', { at: [40, -50], size: 100, hidden }),
  },
});
