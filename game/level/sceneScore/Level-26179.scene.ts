// Two little spirits lie before the door, and two buttons ask which one to keep. Brought up alike they look after him later; they have been three hundred years old all the time.

import { animal, drawUi, person } from '../../../art/index.ts';
import { backdrop, carried, figure, picture, words } from '../../../workshop/kit/index.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const hidden = true;
const leopard = animal('tiger', {
  mood: 'shy',
  slots: { yifu: { look: 'scarf', color: 'red', hidden } },
  acts: { animation: { motion: 'idle', mood: 'shy' } },
});
const fox = animal('fox', {
  mood: 'smug',
  slots: { yifu: { look: 'scarf', color: 'sky', hidden } },
  acts: { animation: { motion: 'idle', mood: 'smug' } },
});
const label = (text: string) => ({
  text: words(text, { letters: 38, color: '#ffffff', rim: '#4a3558' }, { at: [0, 4] }),
});
const press = (kind: 'video' | 'plum' | 'primary') => drawUi('button', kind, 300, 110, { film: false });

const ONE = '您已游戏失败，两只都得收留';

export default upgradeContest({
  id: 26179,
  name: '捡到两只小妖',
  title: '公平养大两只小妖',
  levelType: '动脑',
  wants: 5,
  props: { what: 'icon:coin' },
  sides: {
    left: { who: '小虎', button: '小虎报恩', errorTips: '您已游戏失败，给小虎花多了' },
    right: { who: '小狐', button: '小狐报恩', errorTips: '您已游戏失败，给小狐花多了' },
  },
  bubbles: {
    bao_talk: { at: [-190, 130], voice: 'girl' },
    hu_talk: { at: [190, 130], tail: 'right', voice: 'boy' },
    ren_talk: { at: [0, 40], voice: 'oldMan' },
  },
  lines: {
    '10001': ['bao_talk', '收留我吧，我吃得少'],
    '10002': ['hu_talk', '收留我吧，我吃它剩的'],
    '105': ['hu_talk', '只要它？那我走，走得很慢很慢'],
    '106': ['bao_talk', '只要它？两个按钮就不能挤挤吗'],
    both: ['bao_talk', '都要呀！那钱也得一人一半'],
    ready: ['hu_talk', '养育之恩，这就来报'],
    won_left: ['bao_talk', '恩人，我会砍柴，徒手的'],
    won_right: ['hu_talk', '恩人，我会算账，全算你的'],
    few_left: ['bao_talk', '我不饿，我就啃会儿柱子'],
    few_right: ['hu_talk', '我尾巴都瘦了，你摸摸'],
    lost_left: ['bao_talk', '惯坏了，大王我今天不想动'],
    lost_right: ['hu_talk', '惯坏了，恩人，你给我捶捶腿'],
    win: ['ren_talk', '我都老了，你俩咋还这么小'],
    win2: ['hu_talk', '我们三百岁了，你才是孩子'],
    win3: ['bao_talk', '乖，把饭吃完'],
  },
  vain: { btn2: ['bao_talk', '点一下，就是一家人了'] },
  steps: [
    { id: 100, extra: true, tips: '把两个按钮推到一起，再点击' },
    { id: 105, extra: true, errorTips: ONE },
    { id: 106, extra: true, errorTips: ONE },
    {
      id: 2,
      side: 'left',
      betters: 'baowo',
      tips: '拖动硬币到小虎的草窝',
      says: ['bao_talk', '有床了，我还是睡床底下'],
    },
    { id: 3, side: 'left', betters: 'baowan', tips: '拖动硬币到小虎的碗', says: ['bao_talk', '我说吃得少，是跟龙比'] },
    {
      id: 4,
      side: 'left',
      betters: 'baowanju',
      tips: '拖动硬币到小虎的石头',
      says: ['bao_talk', '会滚的！我追了它一天'],
    },
    { id: 5, side: 'left', betters: 'baoshu', tips: '拖动硬币到小虎的树枝', says: ['bao_talk', '书真好，磨牙特别香'] },
    { id: 6, side: 'left', betters: 'bao', tips: '拖动硬币给小虎', says: ['bao_talk', '围上它，谁敢说我是猫'] },
    {
      id: 7,
      side: 'right',
      betters: 'huwo',
      tips: '拖动硬币到小狐的草窝',
      says: ['hu_talk', '三室一洞，尾巴单独一间'],
    },
    {
      id: 8,
      side: 'right',
      betters: 'huwan',
      tips: '拖动硬币到小狐的碗',
      says: ['hu_talk', '鸡！我是说，这鸡真有礼貌'],
    },
    {
      id: 9,
      side: 'right',
      betters: 'huwanju',
      tips: '拖动硬币到小狐的石头',
      says: ['hu_talk', '镜子里那位，长得真机灵'],
    },
    {
      id: 10,
      side: 'right',
      betters: 'hushu',
      tips: '拖动硬币到小狐的树枝',
      says: ['hu_talk', '算盘一响，全家都欠我钱'],
    },
    { id: 11, side: 'right', betters: 'huli', tips: '拖动硬币给小狐', says: ['hu_talk', '蓝的显聪明，别告诉它'] },
  ],
  game: {
    yard: picture(backdrop('village', 'evening')),
    laoren: figure(
      person('oldMan', { pose: 'sit', mood: 'shocked', slots: { tan: { look: 'blanket', color: 'cream' } } }),
      {
        at: [0, -430],
        scale: 0.8,
        hidden,
      },
    ),
  },
  left: {
    baowo: looks(150, [-285, -90], 'haystack', 'bed'),
    bao: figure(leopard, { at: [-180, -150], scale: 0.9 }),
    baowan: looks(110, [-90, -250], 'bowl', 'icon:meat-on-bone'),
    baowanju: looks(110, [-290, -290], 'stone', 'icon:soccer-ball'),
    baoshu: looks(120, [-185, -375], 'stick', 'icon:books'),
  },
  right: {
    huwo: looks(150, [295, -90], 'haystack', 'icon:house'),
    huli: figure(fox, { at: [180, -150], scale: 0.9 }),
    huwan: looks(110, [90, -250], 'bowl', 'roastChicken'),
    huwanju: looks(110, [290, -290], 'stone', 'icon:mirror'),
    hushu: looks(120, [185, -375], 'stick', 'icon:abacus'),
  },
  ends: {
    win_left: {
      baoren: figure(
        person('woman', {
          hair: 'none',
          wears: 'robe',
          color: 'red',
          slots: {
            tou: { icon: 'tiger-face', at: 'face', size: 190, z: 99 },
            fu: { icon: 'axe', at: 'handRight', size: 110 },
          },
          acts: { animation: 'handsOnHips' },
        }),
        { at: [-210, -430], scale: 0.95 },
      ),
    },
    win_right: {
      huren: figure(
        person('man', {
          hair: 'none',
          wears: 'robe',
          color: 'sky',
          slots: {
            tou: { icon: 'fox', at: 'face', size: 190, z: 99 },
            suan: { icon: 'abacus', at: 'handLeft', size: 110 },
          },
          acts: { animation: 'nod' },
        }),
        { at: [210, -430], scale: 0.95 },
      ),
    },
    fail_left: {
      dawang: figure(animal('tiger', { mood: 'smug', slots: { mao: { look: 'topHat' } } }), {
        at: [-190, -400],
        scale: 1.2,
      }),
    },
    fail_right: {
      daye: figure(animal('fox', { mood: 'smug', slots: { jing: { look: 'sunglasses' } } }), {
        at: [190, -400],
        scale: 1.2,
      }),
    },
  },
  boxes: {
    btn1: carried(press('video'), { at: [-170, -566], size: 300 }, label('收留小虎')),
    btn3: carried(press('plum'), { at: [170, -566], size: 300 }, label('收留小狐')),
    btn2: carried(press('primary'), { at: [0, -566], size: 340, hidden }, label('都收留')),
  },
});
