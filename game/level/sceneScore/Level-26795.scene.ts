// An old palace servant wants to look decent for her mistress, and overdoes it: now her mistress bows, and has no servant.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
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
  },
  acts: {
    mang: { motion: 'bow', mood: 'worried' },
    gui: { motion: 'handsOnHips', mood: 'smug' },
    sao: { motion: 'bow', mood: 'sad' },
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

export default makeOverScene({
  id: 26795,
  name: '嬷嬷要见娘娘',
  title: '帮嬷嬷收拾好见娘娘',
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [-70, -40], width: 560 },
  bubbles: {
    nv_talk: { at: [-70, 175], voice: 'oldWoman' },
    niang_talk: { at: [240, 150], tail: 'right', voice: 'woman' },
  },
  lines: {
    '10001': ['nv_talk', '今天要化妆去见娘娘，我要好好准备一下'],
    win: ['nv_talk', '老嬷嬷没了，从今天起叫我金贵人'],
    win2: ['niang_talk', '金贵人吉祥'],
    win3: ['niang_talk', '那本宫的洗脚水谁打'],
    lose: ['niang_talk', '吓着本宫的猫了，去扫三天院子'],
    lose2: ['nv_talk', '遵命娘娘'],
  },
  steps: [
    {
      asks: '脸干得能磨墨，得补点水',
      tips: '选水光针',
      cards: {
        shuiguang: [
          '水光针',
          'icon:syringe',
          '水灵得很，能养两条金鱼',
          { icon: 'sparkles', at: 'face', size: 54, dx: 44, dy: -20 },
        ],
        xiurong: ['修容笔', 'icon:crayon', '这儿一道那儿一道，像地图', { look: 'facePaint', color: 'brown' }],
        huanggua: ['黄瓜', 'icon:cucumber', '贴了两片，一低头掉汤里了', { icon: 'cucumber', at: 'face', size: 80 }],
      },
    },
    {
      asks: '门牙让糖葫芦粘走了，三样一起上',
      tips: '拖动牙刷、口香糖到钳子组成镶牙套装，点选镶牙套装',
      hides: ['ya'],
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
      asks: '昨晚蚊子在我脸上开会，全套处理',
      tips: '拖动创伤膏、挤痘针、遮瑕组合成：创口处理。点选创口处理',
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
      asks: '谁趁我睡着画的胡子，轻轻刮掉',
      tips: '点选刮毛刀',
      hides: ['huzi'],
      cards: {
        guamao: ['刮毛刀', 'icon:razor', '干净了，小太监不喊我大爷了'],
        tixu: ['剃须刀', 'shaver', '快放回去，这是皇上的', { look: 'moustache', color: 'black' }],
        tuomao: ['脱毛膏', 'tube', '胡子还在，眉毛先走了', { look: 'moustache', color: 'brown' }],
      },
    },
    {
      asks: '熬夜守更，眼睛都睁不开了',
      tips: '点选亮眼套装',
      hides: ['kun'],
      cards: {
        liangyan: ['亮眼套装', 'makeup', '眼睛一亮，灯笼都省了', { look: 'lashes' }],
        nongzhuang: ['浓妆', 'lipstick', '戏班子问我唱哪出', { look: 'facePaint', color: 'red' }],
        xiandai: ['现代妆', 'icon:sunglasses', '天怎么黑了，该睡了吧', { look: 'sunglasses' }],
      },
    },
    {
      asks: '衣裳要一出门，谁都给我让路的',
      tips: '点选张扬套装',
      hides: ['clothes'],
      cards: {
        zhangyang: [
          '张扬套装',
          outfit('palace', { color: 'red' }),
          '走路带风，刮倒了两盆花',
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
    '1': { nv: 'animation' },
    win: { niang: true, jie: 'animation', yan: true, nv: 'gui' },
    win2: { jie: 'bai', yan: false },
    win3: { jie: 'chou', pen: true },
    lose: { niang: true, jie: 'nu', nv: 'animation' },
    lose2: { nv: 'sao', sao: true },
  },
  game: {
    gongli: picture(backdrop('palace')),
    yan: picture('sparkles', { at: [-70, -60], size: 560, hidden }),
    nv: figure(servant, { at: [-70, -405], scale: 1.02 }),
    niang: group({ jie: figure(mistress, { at: [235, -395], scale: 0.95 }) }, { hidden }),
    pen: picture('basin', { stands: [120, -420], size: 170, hidden }),
    sao: picture('icon:broom', { at: [60, -290], size: 190, hidden }),
  },
});
