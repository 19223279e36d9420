// Grandmother can't think of any word, so everything is "that whatsit". The last whatsit is on her own nose.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { asking } from './asking.scene.ts';

export default asking({
  id: 28592,
  name: '她说啥你点啥',
  title: '帮奶奶找那个啥',
  levelType: '搞笑',
  loses: { at: 5 },
  askAt: [0, 312],
  basket: [-130, -540],
  view: { at: [-60, -330], width: 640 },
  bubbles: {
    granny: { at: [-190, -238], voice: 'oldWoman' },
    boy: { at: [190, -300], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['granny', '帮我拿那个啥，就那个'],
    win: ['granny', '难怪今天，看你特别清楚'],
    win2: ['granny', '谢谢你呀，那个谁'],
    win3: ['boy', '奶奶，我是你孙子'],
  },
  vain: {
    radio: ['boy', '这个会响，可它不吵人睡觉'],
    umbrella: ['boy', '下雨才用这个'],
    fan: ['granny', '这个不吹头，吹脚'],
    else: ['granny', '不是那个，是那个'],
  },
  behind: {
    room: picture(backdrop('room', 'evening')),
    shelf1: picture('wallShelf', { at: [-190, 118], size: 330 }),
    shelf2: picture('wallShelf', { at: [190, 118], size: 330 }),
    shelf3: picture('wallShelf', { at: [-190, -50], size: 330 }),
    shelf4: picture('wallShelf', { at: [190, -50], size: 330 }),
    grannySk: figure(
      person('oldWoman', {
        slots: { glasses: { look: 'glasses' } },
        acts: { at_win: { motion: 'laugh', mood: 'joy' } },
      }),
      { at: [-190, -620], scale: 0.84 },
    ),
    boySk: figure(person('schoolboy', { acts: { at_win2: { motion: 'still', mood: 'bored' } } }), {
      at: [190, -610],
      scale: 0.72,
    }),
  },
  rounds: [
    { asks: '呜呜响，吹头发的那个啥', picks: ['dryer'] },
    { asks: '夏天抱着啃的那个啥', picks: ['melon'] },
    { asks: '一按就换台的那个啥', picks: ['remote'] },
    { asks: '天天吵我睡觉的那个啥', picks: ['clock'] },
    { asks: '掉毛还不干活的那个啥', picks: ['cat'] },
    { asks: '你放假不爱写的那俩啥', picks: ['book', 'pencil'] },
    { asks: '我一烧水它就叫的那个啥', picks: ['kettle'] },
    { asks: '老头子藏钱的那个啥', picks: ['shoe'] },
    { asks: '看报纸戴的那个啥', picks: ['glassesArea'] },
  ],
  goods: {
    dryer: { name: '吹风机', icon: 'hairDryer', at: [-310, 180, 96], says: ['granny', '吹完头发，它比我还喘'] },
    melon: {
      name: '西瓜',
      icon: 'icon:watermelon',
      at: [-200, 176, 100],
      says: ['granny', '中间那口给你，别跟你爷爷说'],
    },
    remote: { name: '遥控器', icon: 'remote', at: [-90, 178, 86], says: ['granny', '换了一圈，还是刚才那个好看'] },
    clock: { name: '闹钟', icon: 'icon:alarm-clock', at: [90, 180, 92], says: ['granny', '我都起来遛完弯了，它才响'] },
    radio: { name: '收音机', icon: 'icon:radio', at: [200, 178, 92] },
    book: { name: '作业本', icon: 'exerciseBook', at: [305, 180, 88], says: ['boy', '奶奶，这个真不用拿'] },
    kettle: { name: '水壶', icon: 'kettle', at: [-305, 14, 96], says: ['granny', '别叫了，来了来了'] },
    umbrella: { name: '雨伞', icon: 'icon:closed-umbrella', at: [-195, 14, 92] },
    shoe: { name: '旧鞋', icon: 'icon:hiking-boot', at: [-90, 12, 88], says: ['granny', '三百二，他说只剩八块'] },
    fan: { name: '电扇', icon: 'fan', at: [95, 22, 104] },
    pencil: { name: '铅笔', icon: 'icon:pencil', at: [205, 12, 86], says: ['boy', '铅笔断了，写不了，真的'] },
    cat: { name: '猫', icon: 'icon:cat', at: [305, 16, 100], says: ['boy', '奶奶，它听见了'] },
    glassesArea: { name: '奶奶鼻子上的眼镜', icon: [150, 90], at: [-190, -340] },
  },
});
