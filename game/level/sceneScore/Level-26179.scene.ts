// A spirit has to go away and leaves her two cubs, and two buttons ask which one to keep. Brought up alike
// and sent to school they look after him later; they have been three hundred years old all the time.

import { animal, drawProp, drawUi, person } from '../../../art/index.ts';
import { backdrop, carried, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const hidden = true;
const leopard = animal('leopard', {
  mood: 'shy',
  slots: {
    lingjie: { icon: 'ribbon', at: 'neck', size: 52, dx: -10, dy: 20, z: 95, hidden },
    yifu: { look: 'scarf', color: 'green', hidden },
    mao: { look: 'topHat', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'shy' },
    spoilt: { motion: 'handsOnHips', mood: 'smug', shows: ['mao'] },
    neglected: { motion: 'still', mood: 'cry' },
    at_years: { motion: 'happy', mood: 'hungry' },
    at_home: { motion: 'happy', mood: 'joy' },
    at_eats_left: { motion: 'shout', mood: 'evil' },
  },
});
const fox = animal('fox', {
  mood: 'smug',
  slots: {
    lingjie: { icon: 'ribbon', at: 'neck', size: 52, dx: -10, dy: 20, z: 95, hidden },
    yifu: { look: 'scarf', color: 'sky', hidden },
    jing: { look: 'sunglasses', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    spoilt: { motion: 'handsOnHips', mood: 'smug', shows: ['jing'] },
    neglected: { motion: 'still', mood: 'cry' },
    at_years: { motion: 'happy', mood: 'hungry' },
    at_home: { motion: 'happy', mood: 'joy' },
    at_eats_right: { motion: 'shout', mood: 'evil' },
  },
});
/** A leopard, as its mother would like it. */
const portrait = collage([drawProp('pictureFrame'), 0, 0, 200], ['icon:leopard', 0, 0, 120]);
/** Their mother. */
const spirit = person('woman', {
  hair: 'long',
  hairColor: 'white',
  skin: 'pale',
  wears: 'palace',
  color: 'purple',
  mood: 'worried',
  slots: { ears: { look: 'catEarsHat' } },
  acts: {
    animation: 'bow',
    at_105: { motion: 'float', mood: 'evil' },
    at_106: { motion: 'float', mood: 'evil' },
  },
});
const label = (text: string) => ({
  text: words(text, { letters: 38, color: '#ffffff', rim: '#4a3558' }, { at: [0, 4] }),
});
const press = (kind: 'video' | 'plum' | 'primary') => drawUi('button', kind, 300, 110);

const ONE = '您已游戏失败，得把两个按钮推到一起';

export default upgradeContest({
  id: 26179,
  name: '捡到两只小妖',
  title: '公平养大两只小妖',
  levelType: '动脑',
  TimerNum: 180,
  limits: true,
  messageAt: [0, 348],
  wants: 6,
  props: { what: 'banknotes' },
  sides: {
    left: { who: '小豹', button: '小豹报恩', errorTips: '您的操作已失误，请重新开始，公平对待两只小妖' },
    right: { who: '小狐', button: '小狐报恩', errorTips: '您的操作已失误，请重新开始，公平对待两只小妖' },
  },
  bubbles: {
    bao_talk: { at: [-190, 130], who: ['baoren', 'bao', 'chuang'], voice: 'girl' },
    hu_talk: { at: [190, 130], who: ['huren', 'huli', 'chuang'], tail: 'right', voice: 'boy' },
    ren_talk: { at: [0, 40], who: 'laoren' },
    ma_talk: { at: [0, 40], who: 'mother' },
  },
  lines: {
    '10001': ['ma_talk', '恩人，我去修炼，俩娃得一块收留'],
    '10002': ['ma_talk', '没进过山的妖，见人就馋'],
    '105': ['ma_talk', '只要小豹？小狐是我捡来的吗'],
    '106': ['ma_talk', '只要小狐？小豹哪里凶了'],
    wish_1: ['bao_talk', '我想追个东西，它得先跑'],
    wish_2: ['bao_talk', '碗真亮，就是太亮了'],
    wish_3: ['bao_talk', '草里有虫，一晚咬我八回'],
    wish_4: ['bao_talk', '隔壁奶奶叫我咪咪，太气妖了'],
    wish_5: ['bao_talk', '墙上那人我不认识，我想老家了'],
    wish_6: ['hu_talk', '我今天长啥样，谁告诉我'],
    wish_7: ['hu_talk', '我梦见一只鸡，我就说说'],
    wish_8: ['hu_talk', '我的尾巴，昨晚睡在外面'],
    wish_9: ['hu_talk', '我脖子光光的，显不出聪明'],
    wish_10: ['hu_talk', '欠恩人多少，得有个东西算'],
    both: ['bao_talk', '都要呀！那钱也得一人一半'],
    full: ['', '这个够好了，买点别的'],
    years: ['', '十年后...'],
    ready: ['bao_talk', '恩人比饭还香，我俩还没进过山'],
    eats_left: ['bao_talk', '报恩？让我先尝一口'],
    eats_right: ['hu_talk', '报恩？让我先尝一口'],
    out_left: ['bao_talk', '恩人，我去学点规矩'],
    out_right: ['hu_talk', '恩人，我也去，别忘了我'],
    home: ['hu_talk', '学会了，吃饭先洗手，不吃恩人'],
    won_left: ['bao_talk', '恩人，我会砍柴，徒手的'],
    won_right: ['hu_talk', '恩人，我会算账，全算你的'],
    few_left: ['bao_talk', '我饿得变不了身'],
    few_right: ['hu_talk', '我尾巴都瘦了，你摸摸'],
    lost_left: ['bao_talk', '惯坏了，大王我今天不想动'],
    lost_right: ['hu_talk', '惯坏了，恩人，你给我捶捶腿'],
    lose: ['', '当天夜里，门上多了三道爪印'],
    win: ['ren_talk', '我都老了，你俩咋一点没老'],
    win2: ['hu_talk', '我们三百岁了，你才是孩子'],
    win3: ['bao_talk', '乖，把饭吃完'],
  },
  vain: {
    btn2: ['bao_talk', '点一下，就是一家人了'],
    chuang: ['hu_talk', '妈妈待的那座山，看得我好想去'],
  },
  steps: [
    { id: 100, extra: true, tips: '把两个按钮推到一起，再|点击“都收留”' },
    { id: 105, extra: true, errorTips: ONE },
    { id: 106, extra: true, errorTips: ONE },
    {
      id: 1,
      side: 'left',
      betters: 'baowanju',
      tips: '拖动钱到小豹的玩具',
      says: ['bao_talk', '会滚的！上回玩还是康熙年间'],
    },
    { id: 2, side: 'left', betters: 'baowan', tips: '拖动钱到小豹的碗', says: ['bao_talk', '我吃得少，跟龙比的话'] },
    { id: 3, side: 'left', betters: 'baowo', tips: '拖动钱到小豹的窝', says: ['bao_talk', '有床了，我还是睡床底下'] },
    { id: 4, side: 'left', betters: 'bao', tips: '拖动钱给小豹买衣服', says: ['bao_talk', '领结！谁敢说我是猫'] },
    { id: 5, side: 'left', betters: 'baoqiang', tips: '拖动钱到小豹的墙', says: ['bao_talk', '墙上那座山，是我老家'] },
    { id: 11, side: 'left', betters: 'baowanju', says: ['bao_talk', '更大的，我追它，它也追我'] },
    { id: 12, side: 'left', betters: 'baowan', says: ['bao_talk', '一整只，龙也就吃这么多'] },
    { id: 13, side: 'left', betters: 'baowo', says: ['bao_talk', '房子！我把床底下搬进去'] },
    { id: 14, side: 'left', betters: 'bao', says: ['bao_talk', '围巾也要，我脖子长着呢'] },
    { id: 15, side: 'left', betters: 'baoqiang', says: ['bao_talk', '把我画得真凶，妈妈会高兴的'] },
    {
      id: 6,
      side: 'right',
      betters: 'huwanju',
      tips: '拖动钱到小狐的玩具',
      says: ['hu_talk', '真清楚，我原来那面是铜的'],
    },
    { id: 7, side: 'right', betters: 'huwan', tips: '拖动钱到小狐的碗', says: ['hu_talk', '鸡！我是说，这鸡真有礼貌'] },
    { id: 8, side: 'right', betters: 'huwo', tips: '拖动钱到小狐的窝', says: ['hu_talk', '有床了，它那张是不是大点'] },
    { id: 9, side: 'right', betters: 'huli', tips: '拖动钱给小狐买衣服', says: ['hu_talk', '领结显聪明，别告诉它'] },
    {
      id: 10,
      side: 'right',
      betters: 'huqiang',
      tips: '拖动钱到小狐的墙',
      says: ['hu_talk', '这算盘我小时候用的，比你爷爷大'],
    },
    { id: 16, side: 'right', betters: 'huwanju', says: ['hu_talk', '照完镜子，还能听个响'] },
    { id: 17, side: 'right', betters: 'huwan', says: ['hu_talk', '蛋也有礼貌，都没动'] },
    { id: 18, side: 'right', betters: 'huwo', says: ['hu_talk', '三室一洞，尾巴单独一间'] },
    { id: 19, side: 'right', betters: 'huli', says: ['hu_talk', '蓝的，跟我的心眼一个色'] },
    { id: 20, side: 'right', betters: 'huqiang', says: ['hu_talk', '奖状，我自己写的'] },
  ],
  game: {
    yard: picture(backdrop('village', 'evening')),
    scene1: group(
      {
        mother: figure(spirit, { at: [0, -430], scale: 0.95 }),
        cub1: figure(leopard, { at: [-210, -430], scale: 0.6 }),
        cub2: figure(fox, { at: [210, -430], scale: 0.6 }),
      },
      { hidden },
    ),
    room: picture(backdrop('room', 'evening'), { at: [0, 195], scale: 1.22, hidden }),
    laoren: figure(
      person('oldMan', {
        pose: 'sit',
        mood: 'shocked',
        slots: {
          tan: { look: 'blanket', color: 'cream' },
          fan: { icon: 'draw:rice', at: 'chest', size: 96, dy: 70, z: 99 },
        },
      }),
      {
        at: [0, -430],
        scale: 0.8,
        hidden,
      },
    ),
  },
  left: {
    baoqiang: looks(110, [-300, 190], 'poster', 'landscapeScroll', portrait),
    baowo: looks(150, [-285, -90], 'haystack', 'bed', 'icon:house'),
    bao: figure(leopard, { at: [-180, -150], scale: 0.9 }),
    baowan: looks(110, [-90, -250], 'bowl', 'icon:meat-on-bone', 'roastChicken'),
    baowanju: looks(110, [-270, -300], 'stone', 'icon:soccer-ball', 'icon:basketball'),
  },
  right: {
    huqiang: looks(110, [300, 190], 'poster', 'icon:abacus', 'certificate'),
    huwo: looks(150, [295, -90], 'haystack', 'bed', 'icon:house'),
    huli: figure(fox, { at: [180, -150], scale: 0.9 }),
    huwan: looks(110, [90, -250], 'bowl', 'roastChicken', 'icon:nest-with-eggs'),
    huwanju: looks(110, [270, -300], 'stone', 'icon:mirror', 'icon:bell'),
  },
  ends: {
    win_left: {
      baoren: figure(
        animal('leopard', {
          mood: 'smug',
          slots: { jin: { look: 'scarf', color: 'green' }, chai: { icon: 'wood', at: 'handRight', size: 120 } },
        }),
        { at: [-210, -400], scale: 1.3 },
      ),
    },
    win_right: {
      huren: figure(
        animal('fox', {
          mood: 'smug',
          slots: { jin: { look: 'scarf', color: 'sky' }, suan: { icon: 'abacus', at: 'handLeft', size: 110 } },
        }),
        { at: [210, -400], scale: 1.3 },
      ),
    },
  },
  pages: {
    lose: {
      night: picture(backdrop('village', 'moonless')),
      door: picture('door', { at: [0, -90], size: 330 }),
      scratches: picture(drawProp('scratches', { color: 'brown' }), { at: [0, -60], size: 230 }),
    },
  },
  boxes: {
    chuang: group(
      { kuang: picture('window', { size: 190 }), shan: picture('icon:mountain', { at: [0, 10], size: 100 }) },
      { at: [0, 215], size: [190, 190], hidden },
    ),
    baoTuo: carried(undefined, { at: [-180, -55], size: [190, 200], hidden }),
    huTuo: carried(undefined, { at: [180, -55], size: [190, 200], hidden }),
    btn1: carried(press('video'), { at: [-170, -566], size: 300, hidden }, label('收留小豹')),
    btn3: carried(press('plum'), { at: [170, -566], size: 300, hidden }, label('收留小狐')),
    btn2: carried(press('primary'), { at: [0, -566], size: 340, hidden }, label('都收留')),
  },
});
