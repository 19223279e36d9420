// A girl who plays and a boy who studies furnish their rooms. Behind
// closed doors she learns English, and he has a game in his book.

import { drawUi, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried } from './sceneScore.scene.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const hidden = true;
const girl = (isCaught = false) =>
  person('girl', {
    hair: 'ponytail',
    wears: 'hoodie',
    color: 'purple',
    mood: isCaught ? 'shy' : 'happy',
    slots: {
      erji: { look: 'headphones', hidden: !isCaught },
      shu: { icon: 'open-book', at: 'handRight', size: 130, hidden: !isCaught },
    },
    acts: { animation2: { motion: 'happy', mood: 'joy' }, ku: { motion: 'cry', mood: 'cry' } },
  });
const boy = (isCaught = false, writes = false) =>
  person('schoolboy', {
    mood: isCaught ? 'scared' : 'happy',
    slots: {
      yanjing: { look: 'glasses' },
      shu: { icon: 'open-book', at: 'handRight', size: 160, hidden: !isCaught },
      shoubing: { icon: 'video-game', at: 'handRight', size: 84, hidden: !isCaught },
      zuoye: { icon: 'memo', at: 'handLeft', size: 110, hidden: !writes },
    },
    acts: {
      animation2: { motion: 'happy', mood: 'joy' },
      ku: { motion: 'cry', mood: 'cry' },
      han: { motion: 'shout', mood: 'worried' },
    },
  });
const choice = (text: string, color: string, x: number) =>
  group(
    {
      move: area([0, 0]),
      di: picture('icon:white-circle', { size: 150, tint: color }),
      zi: words(text, { letters: 40, color: '#ffffff', rim: '#4a3558' }),
    },
    { at: [x, -566], size: [150, 150] },
  );
/** It comes with the new floor. */
const later = (thing: ReturnType<typeof looks>) => ({ ...thing, place: { ...thing.place, hidden } });
const FAILED = '您已游戏失败，请重新开始游戏';

export default upgradeContest({
  id: 27404,
  name: '学霸房和电竞房',
  title: '两间屋各花5个红包',
  levelType: '动脑',
  messageAt: [0, 250],
  wants: 5,
  props: { what: 'icon:red-envelope', found: true },
  limits: true,
  sides: {
    left: { who: '电竞房', button: '电竞房关门', errorTips: '您已游戏失败，电竞房红包花多了' },
    right: { who: '学霸房', button: '学霸房关门', errorTips: '您已游戏失败，学霸房红包花多了' },
  },
  bubbles: {
    nv_talk: { at: [-170, 195], who: ['nan4', 'nv1', 'nv', 'nv0', 'nv5', 'nv4'] },
    nan_talk: { at: [170, 195], who: ['nan3', 'nan2', 'nan4', 'nan1', 'nan', 'nan0'], tail: 'right' },
    ma_talk: { at: [0, 205], tail: 'right' },
  },
  vain: {
    hongbao_gao: { yizi_left: 'one_chair', yizi_right: 'one_chair', else: ['nv_talk', '太高了，得踩着点什么'] },
    guizi: {
      yizi_left: 'one_chair',
      yizi_right: 'one_chair',
      brought: ['nv_talk', '柜子不用换，我妈藏东西用的'],
    },
    nv: { yizi_left: 'one_chair', yizi_right: 'one_chair' },
    nan: { yizi_left: 'one_chair', yizi_right: 'one_chair' },
    yizi_left: ['nv_talk', '椅子不用换，站上去够得着'],
    yizi_right: ['nan_talk', '椅子不用换，踩着正好'],
    after_short: { before_100: { nv: 'short', nan: 'short' } },
    before_ready: {
      nv: ['nv_talk', '红包不给我，给旧东西换新的'],
      nan: ['nan_talk', '红包不给我，书还能再多点'],
    },
  },
  lines: {
    wish_1: ['nv_talk', '屏幕太小，敌人像芝麻'],
    wish_2: ['nan_talk', '五分钟就看完了，又得发呆'],
    wish_7: ['nv_talk', '我这桌子，写着轻拿轻放'],
    wish_8: ['nan_talk', '我桌子装过橘子，作业都酸'],
    wish_9: ['nv_talk', '东西老往下掉，都听不见响'],
    wish_10: ['nan_talk', '昨天还有椅子，今天就站着了'],
    wish_11: ['nv_talk', '它陪我打三年了，一场没赢'],
    wish_12: ['nan_talk', '有它陪读，我老想给它梳头'],
    '10001': ['', '压岁钱就这些，两间屋都想装'],
    '10002': ['nv_talk', '别点，只选一个，另一个得哭'],
    undecided: ['nan_talk', '先定装哪间，最好挤一挤凑一块'],
    full: ['', '这个够好了，别的还能换更好的'],
    one_chair: ['nv_talk', '一把椅子还差一截'],
    '105': ['nan_talk', '楼道灯是声控的，我边喊边写'],
    '106': ['nv_talk', '奶奶家没网，我跟她下跳棋'],
    short: ['nv_talk', '还差一个，我妈总往高处藏'],
    ready: ['nan_talk', '红包花光了，关门，谁也别进来'],
    won_left: ['nv_talk', '门关好，今晚打到天亮'],
    won_right: ['nan_talk', '门关好，别耽误我学习'],
    few_left: ['nv_talk', '这屋太空，打游戏都有回音'],
    few_right: ['nan_talk', '屋里还差点啥，我坐不住'],
    lost_left: ['nv_talk', '屏幕太大，看完一行得走三步'],
    lost_right: ['nan_talk', '书太多，我找不着门了'],
    win: ['nv_talk', '队友说英文，我得先背单词'],
    win2: ['nan_talk', '妈，这书它自己长了按钮'],
    win3: ['ma_talk', '行，明天你俩换屋'],
  },
  steps: [
    { id: 99, extra: true, tips: '拖动“学习”到“游戏”', says: ['nan_talk', '咦，还能两个一起选'] },
    { id: 98, extra: true, tips: '点击“学习+游戏”', says: ['nv_talk', '两间都装，反正是我们的钱'] },
    {
      id: 1,
      side: 'left',
      betters: 'gamebox_left',
      tips: '拖动红包到游戏机',
      says: ['nv_talk', '屏幕大了，输得更清楚了'],
    },
    { id: 2, side: 'right', betters: 'book', tips: '拖动红包到书', says: ['nan_talk', '书多了，枕头也有了'] },
    { id: 7, side: 'left', betters: 'desk_left', tips: '拖动红包到纸箱', says: ['nv_talk', '有桌子了，输了能拍两下'] },
    {
      id: 8,
      side: 'right',
      betters: 'desk_right',
      tips: '拖动红包到木箱',
      says: ['nan_talk', '新书桌真好，趴着睡正合适'],
    },
    {
      id: 9,
      side: 'left',
      betters: 'bg_left',
      tips: '拖动红包到左边地洞',
      says: ['nv_talk', '洞补好了，原来东西都掉这儿了'],
    },
    {
      id: 10,
      side: 'right',
      betters: 'bg_right',
      tips: '拖动红包到右边地洞',
      says: ['nan_talk', '地毯铺上，丢的椅子也找着了'],
    },
    {
      id: 11,
      side: 'left',
      betters: 'shouban_left',
      tips: '拖动红包到小熊',
      says: ['nv_talk', '奖杯先买好，比赛以后再说'],
    },
    {
      id: 12,
      side: 'right',
      betters: 'shouban_right',
      tips: '拖动红包到布娃娃',
      says: ['nan_talk', '它陪我读书，它比我坐得住'],
    },
    {
      id: 3,
      side: 'left',
      betters: 'gamebox_left',
      tips: '拖动红包到电视',
      says: ['nv_talk', '电脑有了，队友的话我一句没懂'],
    },
    { id: 4, side: 'right', betters: 'book', tips: '拖动红包到那摞书', says: ['nan_talk', '摆满一柜，有一本还得充电'] },
    {
      id: 5,
      side: 'left',
      betters: 'gamebox_left',
      tips: '拖动红包到电脑',
      says: ['nv_talk', '体育馆都有了，就差观众'],
    },
    { id: 6, side: 'right', betters: 'book', tips: '拖动红包到书柜', says: ['nan_talk', '成图书馆了，我进屋得办证'] },
    { id: 100, extra: true, tips: '拖动左边椅子到右边椅子', says: ['nan_talk', '奶奶扶着椅子，够着了'] },
    { id: 105, extra: true, errorTips: FAILED },
    { id: 106, extra: true, errorTips: FAILED },
  ],
  game: { jia: picture(backdrop('room'), { at: [0, 50] }) },
  left: {
    hongbao_gao: picture('icon:red-envelope', { at: [-318, 152], size: 70 }),
    guizi: picture('wardrobe', { stands: [-318, -190], size: [108, 330] }),
    nv: figure(girl(), { at: [-175, -190], scale: 0.84 }),
    bg_left: looks(130, [-245, -345], 'icon:hole', 'carpet'),
    desk_left: looks(170, [-95, -375], 'carton', 'table'),
    gamebox_left: looks(130, [-95, -245], 'icon:video-game', 'television', 'computer', 'icon:stadium'),
    shouban_left: later(looks(100, [-230, -255], 'icon:teddy-bear', 'icon:trophy')),
    shang: group(
      {
        xia: picture('chair', { stands: [-285, -250], size: 130 }),
        gao: picture('chair', { stands: [-285, -185], size: 130 }),
        nv5: figure(girl(), { at: [-285, -120], scale: 0.84, starts: 'animation2' }),
        nai1: figure(person('oldWoman', { mood: 'happy', acts: { animation: { motion: 'push', view: 'left' } } }), {
          at: [-150, -330],
          scale: 0.7,
        }),
      },
      { hidden },
    ),
    yizi_left: carried('chair', { at: [-300, -375], size: [90, 130], hidden }),
  },
  right: {
    nan: figure(boy(), { at: [205, -190], scale: 0.84 }),
    bg_right: looks(130, [245, -345], 'icon:hole', 'carpet'),
    desk_right: looks(170, [95, -375], 'crate', 'schoolDesk'),
    book: looks(140, [95, -235], 'icon:closed-book', 'icon:books', 'bookshelf', 'icon:classical-building'),
    shouban_right: later(looks(110, [235, -255], 'ragDoll', 'statue')),
    yizi_right: carried('chair', { at: [300, -375], size: [90, 130], hidden }),
  },
  ends: {
    win_left: {
      nv1: figure(girl(true), { at: [-200, -430], scale: 1.15 }),
      men1: picture('door', { stands: [-187, -440], size: [330, 600] }),
    },
    win_right: {
      nan1: figure(boy(true), { at: [180, -430], scale: 1.15 }),
      men2: picture('door', { stands: [187, -440], size: [330, 600] }),
    },
    few_left: { nv2: figure(girl(), { at: [-187, -430], starts: 'ku' }) },
    few_right: { nan2: figure(boy(), { at: [187, -430], starts: 'ku' }) },
    fail_left: {
      ping: picture('television', { at: [-187, -120], size: 350 }),
      nv0: figure(girl(), { at: [-187, -450], scale: 0.5 }),
    },
    fail_right: {
      shu0: picture('icon:books', { at: [187, -150], size: 350 }),
      nan0: figure(boy(), { at: [187, -450], scale: 0.5 }),
    },
  },
  boxes: {
    kaishi: group(
      {
        jia0: picture(backdrop('room')),
        nv3: figure(girl(), { at: [-170, -400], scale: 1.05 }),
        nan3: figure(boy(), { at: [170, -400], scale: 1.05 }),
      },
      { hidden },
    ),
    louti: group(
      {
        lou: picture(backdrop('hallway', 'night')),
        deng: picture('glow', { at: [0, 60], size: 620 }),
        nan4: figure(boy(false, true), { at: [0, -460], scale: 1.2, starts: 'han' }),
      },
      { hidden },
    ),
    naijia: group(
      {
        nai: picture(backdrop('village')),
        nainai: figure(person('oldWoman', { mood: 'joy' }), { at: [-180, -480] }),
        nv4: figure(girl(), { at: [180, -480], scale: 1.05, starts: 'ku' }),
        zhuo: picture('table', { stands: [0, -560], size: 260 }),
        qi: picture('icon:chess-pawn', { at: [0, -320], size: 84 }),
      },
      { hidden },
    ),
    ma: figure(person('mother', { mood: 'shocked', acts: { animation: { motion: 'handsOnHips', mood: 'shocked' } } }), {
      at: [0, -450],
      scale: 1.08,
      hidden,
    }),
    btnC1: choice('学习', '#8f6ad8', -130),
    btnC2: choice('游戏', '#3fc58a', 130),
    btnC3: picture(
      drawUi('button', 'video', 330, 130),
      { at: [0, -566], hidden },
      {
        click: area([0, 0]),
        zi: words('学习+游戏', { letters: 44, color: '#ffffff', rim: '#4a3558' }, { at: [0, 4] }),
      },
    ),
  },
});
