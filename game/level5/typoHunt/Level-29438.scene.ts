// A painter of signs has done a whole street in one night. The last fault isn't his: the rain has washed three
// drops of water off the hotel. His own sign has a fault, too: he can't read, and has
// copied the next street, as his slips tell when they are put right.

import { person } from '../../../art/index.ts';
import { backdrop, bannerPosts, figure, picture, shadowless, words } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  street: picture(backdrop('street', 'evening')),
  poles: bannerPosts([0, 270], 480, -390),
  sign: picture('banner', { at: [0, 325], size: [480, 190] }),
  boast: words('专业写字，从不写措', { letters: 44, color: '#ffe9a8' }, { at: [0, 342] }),
  painter: figure(
    person('man', {
      wears: 'overalls',
      mood: 'smug',
      slots: { brush: { icon: 'paintbrush', at: 'handRight', size: 120 } },
      acts: { animation: 'handsOnHips' },
    }),
    { at: [-170, -480] },
  ),
  customer: figure(
    person('oldWoman', { mood: 'angry', slots: { curl: { look: 'curlersHat' } }, acts: { animation: 'point' } }),
    { at: [170, -480], scale: [-1, 1] },
  ),
};

export default typoHuntScene({
  id: 29438,
  name: '整条街写错了',
  title: '改好整条街的招牌',
  levelType: '找茬',
  view: { at: [0, -60], width: 720, of: ending },
  text: [
    '光明街招牌',
    '【板→反】光镜店　【止→正】宗烤肉',
    '【找→我】家面馆　【木→不】二价鞋店',
    '【织→识】字班　毛笔【子→字】　成【部→都】火锅',
    '就【提→是】香鸡排　【着→看】牙诊所',
    '睡得【看→着】床垫　【融→隔】音门窗',
    '【璧→壁】纸店　就【哪→那】样奶茶　油【务→条】铺',
    '老【行→街】小吃　国【昼→画】班　奶奶【约→的】饼',
    '来【牙→呀】卤味　大【酉⇒酒】店',
  ],
  says: [
    '反光镜，板着脸的别照',
    '正宗，香得止不住',
    '我家面馆，不是找家面馆',
    '不二价，木头也不二价',
    '识字班，我路过几回',
    '毛笔字，少一点省墨',
    '成都火锅，全部都辣',
    '就是香，别的不提',
    '看牙，别着急',
    '睡得着，看着就困',
    '隔音，客人敲门听不见',
    '壁纸，不是玉做的',
    '就那样，喝过的都这么说',
    '油条，公务员也爱吃',
    '老街，行人慢走',
    '国画，昼夜都教',
    '奶奶的饼，约都约不到',
    '来呀，红圈可别连着念',
  ],
  wrong: ['它没毛病，就是歪了点', '这个也好着呢，还有半条街', '不改了，招牌我拿回家当桌子'],
  bubbles: {
    talkEnd: { at: [-150, 20], who: 'painter', tail: 'left' },
    talkGuest: { at: [170, 20], who: 'customer', tail: 'right' },
  },
  lines: {
    start: ['', '一晚上写了一条街，手有点飘'],
    odd: ['', '还剩一个，大酉店是卖啥的'],
    hold: ['', '按久一点，墨水快没了'],
    held1: ['', '酒店，三点水让雨冲走了'],
    end: ['talkEnd', '放心，我自己的招牌肯定没错'],
    end2: ['talkGuest', '难怪，隔壁那条街也全错了'],
  },
  messageAt: [-60, -470],
  element: {
    brush: picture(shadowless('icon:paintbrush'), { at: [240, -575], size: 130, angle: -45 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('street', 'night')) },
});
