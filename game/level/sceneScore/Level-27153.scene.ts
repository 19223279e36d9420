// A baby has just fallen asleep, and eight things make a noise in the street. When all are quiet, the silence wakes him.

import { drawUi, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const [BACK, ROAD, FRONT] = [-130, -365, -622];
const small = (x: number, y: number, scale = 0.46) => ({ at: [x, y], scale }) as const;
const click = { click: area([0, 0]) };
const move = { move: area([0, 0]) };

const noise = (sound: string, x: number, y: number) =>
  words(
    sound,
    { letters: 34, color: '#ffe27a', rim: '#c8372d' },
    { at: [x, y], has: [component('NodeAnimation', { motion: 'beat', size: 0.18, seconds: 0.5 })] },
  );

export default sceneScoreScene({
  id: 27153,
  name: '楼下太吵了',
  title: '让楼下八个地方安静',
  loses: {},
  levelType: '动脑',
  view: { at: [0, 60], width: 740 },
  bubbles: {
    ma_talk: { at: [20, 225] },
    bao_talk: { at: [-250, 130], who: 'baoan' },
    gang_talk: { at: [-300, 60], who: 'security' },
    ju_talk: { at: [90, 145], who: 'jupai' },
    chao_talk: { at: [185, 145], who: 'chaojia1', tail: 'right' },
    lao_talk: { at: [40, -100], who: 'laoren' },
    che_talk: { at: [-195, -190], voice: 'man', who: 'car' },
    gong_talk: { at: [185, -100], who: 'gongren', tail: 'right' },
    wu_talk: { at: [-230, -355], who: 'nvtuan2', mood: 'happy' },
    tang_talk: { at: [150, -355], who: 'tanghulu_move', tail: 'right' },
  },
  sounds: {
    zao1: { sound: 'snore' },
    zao2: { music: 'party' },
    zao3: { sound: 'car' },
    zao4: { says: '我喜欢你，你下来呀', voice: 'man', mood: 'happy', seconds: 2.5 },
    zao5: { says: '碗你洗，你洗，你洗', voice: 'woman', mood: 'angry', seconds: 2 },
    zao6: { sound: 'hammer' },
    zao7: { sound: 'bell' },
    zao8: { music: 'playful' },
    ku: { sound: 'cry' },
  },
  vain: {
    chaojia1: { leader: ['chao_talk', '领导在家也不洗碗，一边去'] },
    before_5: {
      chaojia1: { else: ['chao_talk', '谁洗碗，得找个管秩序的评评'] },
      chaojia2: { else: ['chao_talk', '谁洗碗，得找个管秩序的评评'] },
    },
    chaojia2: { leader: ['chao_talk', '领导在家也不洗碗，一边去'] },
    chuang: ['ma_talk', '嘘，一碰就醒'],
    security: ['gang_talk', '谁在吵，带我过去'],
    before_2: { car: { security: ['che_talk', '大爷堵着呢，我只能按喇叭'] } },
    car: { security: ['che_talk', '往哪开，您给指个道'] },
    baoan: { bingtang: ['bao_talk', '呼，甜的，呼'], else: ['bao_talk', '呼，发工资了再叫我，呼'] },
    before_6: {
      gongren: { security: ['gong_talk', '我有施工证，还有一嘴灰'], else: ['gong_talk', '手一停，嘴就闲得慌'] },
    },
    nvtuan: { security: 'dance', leader: 'dance' },
    nvtuan2: { security: 'dance', leader: 'dance' },
    yinxiang_box: { security: 'dance', leader: 'dance' },
    before_8: { yinxiang_box: { else: ['wu_talk', '这开关慢性子，按一下不理人'] } },
    jupai: {
      security: ['ju_talk', '表白也要登记吗'],
      bingtang: ['ju_talk', '这串我留着给她'],
    },
    before_4: { jupai: { else: ['ju_talk', '举了一晚上，胳膊都酸了'] } },
    after_6: {
      tanghulu_move: {
        security: ['tang_talk', '我有证，就是没糖了'],
        else: ['tang_talk', '早卖光了，嘴还停不下来'],
      },
    },
    tanghulu_move: { security: ['tang_talk', '我有证，来一串不'], bingtang: ['tang_talk', '自己卖的，早吃腻了'] },
    laoren: {
      bingtang: ['lao_talk', '咬不动，我就剩吹的劲'],
      leader: ['lao_talk', '你是他领导，又不是我领导'],
      else: ['lao_talk', '我这辈子，就服戴大檐帽的'],
    },
  },
  lines: {
    '10001': ['ma_talk', '孩子刚睡着，楼下八个在吵'],
    not_3: ['che_talk', '大爷堵着呢，我只能按喇叭'],
    not_7: ['tang_talk', '还没开张呢，我得吆喝'],
    win: ['ma_talk', '坏了，太安静，他不习惯'],
    win2: ['lao_talk', '快，都吵起来，哄孩子睡觉'],
    dance: ['wu_talk', '小伙子，来得正好，缺个领舞'],
  },
  steps: [
    { id: 1, tips: '拖动领导给打呼噜的保安', says: ['gang_talk', '我没睡，我在听谁吵，带我去'] },
    { id: 2, tips: '拖动保安给吹唢呐的大爷', says: ['lao_talk', '行，我去公园吹给鸽子听'] },
    { id: 3, tips: '右滑按喇叭的汽车', says: ['ma_talk', '车走了，静得我有点心慌'] },
    { id: 4, tips: '下滑举着的情书', says: ['ju_talk', '她不住这栋？我喊了一晚上'] },
    { id: 5, tips: '拖动保安给吵架的两口子', says: ['chao_talk', '不吵了，让保安评评谁洗碗'] },
    { id: 6, tips: '拖动糖葫芦给打钻的工人', says: ['gong_talk', '嘴里一甜，手就不想动了'] },
    { id: 7, tips: '右滑卖糖葫芦的人', says: ['ma_talk', '又静了一个，孩子呼噜都停了'] },
    { id: 8, tips: '长按音箱', says: ['wu_talk', '关了也跳，我心里有鼓点'] },
  ],
  game: {
    jie: picture(backdrop('street', 'evening'), { at: [0, 125], scale: 1.16 }),
    chuang: group(
      {
        bi: picture(drawUi('card', 310, 250)),
        shi: window([290, 225], {
          ma: figure(person('mother', { mood: 'worried' }), { at: [50, -390], scale: 0.86 }),
          baobao: figure(
            person('baby', {
              mood: 'asleep',
              acts: {
                animation: 'sleep',
                zhou: { motion: 'sleep', mood: 'sleepy' },
                ku: { motion: 'cry', mood: 'cry' },
              },
            }),
            { at: [-78, -150], scale: 0.8 },
          ),
        }),
        kuang: picture('windowFrame', { size: [320, 262], opacity: 90 }),
      },
      { at: [-185, 232], size: [310, 250], scale: 0.86 },
    ),
  },
  boxes: {
    baoan: figure(
      person('policeman', { mood: 'asleep', pose: 'sit', acts: { animation: 'sleep' } }),
      small(-290, BACK),
    ),
    xiaozhang2: figure(person('boss', { mood: 'angry' }), { ...small(-215, BACK), hidden }),
    leader: figure(person('boss', { mood: 'neutral' }), small(-150, BACK), move),
    jupai: figure(
      person('man', {
        mood: 'love',
        color: 'pink',
        slots: {
          pai: { icon: 'love-letter', at: 'handRight', size: 190 },
          di: { icon: 'broken-heart', at: 'beside', size: 120, hidden },
        },
        acts: { animation: { motion: 'shout', mood: 'love' }, animation2: { motion: 'idle', mood: 'sad' } },
      }),
      small(60, BACK),
      click,
    ),
    qingshu: touched([100, 90], { at: [128, 78] }),
    chaojia2: figure(
      person('father', {
        acts: { animation: { motion: 'argue', mood: 'angry' }, animation2: { motion: 'idle', mood: 'shy' } },
      }),
      small(315, BACK),
    ),
    chaojia1: figure(
      person('woman', {
        acts: { animation: { motion: 'argue', mood: 'angry' }, animation2: { motion: 'idle', mood: 'happy' } },
      }),
      small(215, BACK),
    ),
    car: touched('car', { stands: [-195, ROAD], size: 270 }),
    laoren: figure(
      person('oldMan', {
        mood: 'joy',
        slots: { suona: { icon: 'draw:suona', at: 'handRight', size: 170, turn: 60, grip: [0.25, 0.76] } },
        acts: { animation: { motion: 'peer', mood: 'joy' } },
      }),
      small(35, ROAD),
    ),
    gongren: figure(
      person('worker', {
        slots: {
          zuan: { icon: 'draw:drill', at: 'handRight', size: 190 },
          tang: { icon: 'draw:tanghulu', at: 'handLeft', size: 330, hidden },
        },
        acts: { animation: { motion: 'shake', mood: 'angry' }, animation2: { motion: 'eat', mood: 'joy' } },
      }),
      small(250, ROAD),
    ),
    nvtuan: figure(
      person('oldWoman', {
        color: 'red',
        acts: { animation: { motion: 'dance', mood: 'joy' }, animation2: { motion: 'dance', mood: 'asleep' } },
      }),
      small(-300, FRONT),
    ),
    nvtuan2: figure(
      person('oldWoman', { color: 'green', acts: { animation: { motion: 'dance', mood: 'joy' } } }),
      small(-190, FRONT),
    ),
    yinxiang_box: touched('loudspeaker', { stands: [-70, FRONT], size: [90, 170] }),
    tanghulu_move: figure(
      person('farmer', { mood: 'happy', acts: { animation: { motion: 'shout', mood: 'happy' } } }),
      small(130, FRONT),
      click,
    ),
    bingtang: carried('tanghulu', { at: [188, -500], size: 92, reach: [90, 110] }),
    security: figure(person('policeman', { mood: 'happy' }), { ...small(-300, BACK), hidden }, move),
    noises: group({
      zao1: noise('呼噜', -318, 98),
      zao2: noise('呜哇', 95, -160),
      zao3: noise('嘀嘀', -300, -215),
      zao4: noise('爱你', 0, 85),
      zao5: noise('你洗', 265, 155),
      zao6: noise('突突', 325, -170),
      zao7: noise('卖糖', 215, -385),
      zao8: noise('咚咚', -70, -430),
    }),
  },
});
