// A bronze pot of three thousand years sneaks out of its museum past the guard. It wants to be a hotpot again. The guard is the first guest.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene } from '../sceneScore/makeOver.scene.ts';

const hidden = true;
type At = readonly [number, number];
const on = (what: Parameters<typeof drawProp>[0], at: At, scale = 0.8) =>
  ({ what: drawProp(what), at, scale }) as const;

const pot = moving(
  {
    tui: {
      what: drawing(
        () => line('0,-90 0,-12', '#8d611f', 18),
        () => ({ x: -12, y: -100, width: 24, height: 100 }),
      ),
    },
    huo: { what: drawProp('fire'), at: [0, 10], scale: 1, hidden },
    ding: { what: drawProp('cauldron', { on: false }), scale: 1 },
    lv: { what: drawProp('stain'), at: [-60, -120], scale: 0.9 },
    lv2: { what: drawProp('stain'), at: [70, -170], scale: 0.7 },
    xiao: { what: 'gladFace', at: [0, -96], scale: 1.1 },
    ku: { what: 'sadFace', at: [0, -96], scale: 1.1, hidden },
    qi: { what: drawProp('steam'), at: [0, -300], scale: 1.2, hidden },
  },
  {
    daiji: 'sway',
    hao: { motion: 'hop' },
    huai: { motion: 'shake', seconds: 0.4, shows: ['ku'], hides: ['xiao'] },
    kai: { motion: 'beat', seconds: 0.4, shows: ['qi', 'huo'] },
  },
);
const guard = person('policeman', {
  slots: { deng: { icon: 'flashlight', at: 'handLeft', size: 90 } },
  acts: {
    daiji: { motion: 'lookAround', mood: 'sleepy' },
    zhua: { motion: 'point', mood: 'angry' },
  },
});

export default makeOverScene({
  id: 30917,
  name: '宝鼎变身记',
  title: '帮三千岁的鼎溜去火锅店',
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  who: 'ding',
  speaks: 'ding_talk',
  view: {
    at: [0, -20],
    width: 740,
    of: {
      guan: picture(backdrop('room', 'night')),
      ding: figure(pot, { at: [-150, -190], scale: 0.8 }),
      bao: figure(guard, { at: [210, -420], scale: 0.95 }),
    },
  },
  bubbles: {
    ding_talk: { at: [-110, 76], voice: 'oldMan' },
    bao_talk: { at: [165, 190], tail: 'right', voice: 'man' },
  },
  lines: {
    '10001': ['ding_talk', '三千年没开过锅了，今晚我得出去'],
    '10002': ['bao_talk', '国宝都在吧，我再转一圈'],
    win: ['bao_talk', '这锅，跟我们馆里那个真像'],
    win2: ['ding_talk', '嘘，吃你的'],
    lose: ['bao_talk', '国宝，回去睡觉了'],
    lose2: ['ding_talk', '行，我再站三千年'],
  },
  steps: [
    {
      asks: '三条铜腿，走一步响三声',
      cards: {
        wazi: [
          '三只袜子',
          'icon:socks',
          '店里只卖双数，还剩一只',
          [on('icon:socks', [-62, 8], 0.8), on('icon:socks', [66, 8], 0.8), on('icon:socks', [2, 14], 0.8)],
        ],
        gaogen: [
          '高跟鞋',
          'highHeel',
          '哒哒哒，全馆都醒了',
          [on('highHeel', [-62, 8], 0.6), on('highHeel', [66, 8], 0.6)],
        ],
        lingdang: ['铃铛', 'icon:bell', '我是要溜，不是要上台', on('icon:bell', [0, -20], 0.8)],
      },
    },
    {
      asks: '保安过来了，我得像个便宜货',
      cards: {
        hua: ['插根大葱', 'springOnion', ['bao_talk', '谁在这种的葱，该浇水了'], on('springOnion', [30, -290], 1)],
        huangguan: ['皇冠', 'icon:crown', '更值钱了', on('icon:crown', [0, -310], 1)],
        jiaqian: ['拍卖价签', 'icon:label', '写了一排零，他数到天亮', on('icon:label', [100, -100], 0.9)],
      },
    },
    {
      asks: '一身铜绿，人家以为我发霉了',
      hides: ['lv', 'lv2'],
      cards: {
        fanqie: ['番茄酱', 'sauceJar', '越擦越亮，还越擦越饿', on('sparkles', [70, -170], 1)],
        xiangshui: [
          '香水',
          'perfume',
          '现在是一块香喷喷的霉',
          [on('stain', [-60, -120], 0.9), on('stain', [70, -170], 0.7)],
        ],
        youqi: [
          '绿油漆',
          drawProp('paintBucket', { color: 'green' }),
          '这下绿得很均匀',
          [on('stain', [-60, -120], 1.2), on('stain', [60, -140], 1.2)],
        ],
      },
    },
    {
      asks: '火锅店还有五里地，腿软了',
      cards: {
        sanlun: ['三轮车', 'icon:auto-rickshaw', '三条腿配三个轮，天生一对'],
        huabing: ['溜冰鞋', 'icon:roller-skate', '就两只，第三条腿打车吗'],
        qiqiu: ['气球', 'icon:balloon', '我八百斤，它尽力了'],
      },
    },
    {
      asks: '门口写着，古董不得入内',
      hides: ['hua'],
      cards: {
        chushi: ['厨师帽', 'chefHat', '我是新来的锅，上夜班', on('chefHat', [0, -300], 1.1)],
        zhengshu: ['国宝证书', 'certificate', '亮完证，他们报警了'],
        mojing: ['墨镜', 'icon:sunglasses', '戴上更像古董贩子了', on('icon:sunglasses', [0, -110], 1)],
      },
    },
    {
      asks: '客人满了，店里一口锅都不剩',
      tips: '拖动鼎到火锅底料，点击三千年老火锅',
      cards: {
        diliao: ['火锅底料', 'icon:hot-pepper', '干嚼呀，客人哭了'],
        dianfan: ['电饭煲', 'pot', '一次煮俩丸子，排到明年'],
        wan: ['小碗', 'bowl', '这叫火锅，还是叫蘸料'],
      },
      of: ['diliao'],
      made: {
        laohuoguo: ['三千年老火锅', 'hotpot', '咕嘟咕嘟，我就是干这个的', [], ['chushi']],
      },
    },
  ],
  cues: {
    ask: { ding: 'daiji' },
    right: { ding: 'hao' },
    wrong: { ding: 'huai' },
    '3': { bao: false },
    scene5: { ding: 'daiji' },
    laohuoguo: { ding: 'kai', cai: true },
    win: { bao: true, ding: 'kai', bao2: true },
    lose: { bao: 'zhua' },
    lose2: { ding: 'huai' },
  },
  game: {
    scene1: group({
      guan: picture(backdrop('room', 'night')),
      hua1: picture('landscapeScroll', { at: [-120, 120], size: 220 }),
      tai: picture('vase', { stands: [300, -300], size: 110 }),
      deng1: picture('lightBeam', { at: [-110, 30], size: 300, opacity: 90 }),
    }),
    scene3: group({ jie: picture(backdrop('street', 'night')) }, { hidden }),
    scene5: group(
      {
        dian: picture(backdrop('restaurant', 'evening')),
      },
      { hidden },
    ),
    bao: figure(guard, { at: [220, -390], scale: 1 }),
    ding: figure(pot, { at: [-100, -395], scale: 1 }),
    bao2: picture('bowl', { stands: [90, -400], size: 100, hidden }),
    cai: picture('greens', { at: [-100, -60], size: 130, hidden }),
  },
  boxes: {
    ti: carried(undefined, { at: [-100, -260], size: [230, 260], inHand: drawProp('cauldron', { on: false }) }),
  },
});
