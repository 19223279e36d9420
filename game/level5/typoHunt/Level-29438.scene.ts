// A painter of signs has done a whole street in one night. The last fault isn't his: the rain has washed three
// drops of water off the hotel. His own sign has a fault, too.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  street: picture(backdrop('street', 'evening')),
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
    '理【友→发】店　文【俱→具】店　五【全→金】店',
    '电【恼→脑】店　水【杲→果】店　洗【东→车】行',
    '配【钓→钥】匙　小书【占→店】　奶【荼→茶】店',
    '鲜【化→花】店　补【牛→牙】店　【幻→幼】儿园',
    '大药【旁→房】　小面【管→馆】　服【状→装】店',
    '打【卯→印】店　大超【布→市】　烤【鸣→鸭】店',
    '　　　　大【酉⇒酒】店',
  ],
  says: [
    '理发，朋友不能理',
    '文具，门口不用站人',
    '五金店，五全是哪五个',
    '电脑，用久了才恼',
    '水果，太阳晒蔫了',
    '洗车，西边的车也洗',
    '钥匙，不配鱼竿',
    '书店，房子我忘画了',
    '奶茶，多一横也不加料',
    '鲜花，再不卖真化了',
    '补牙，牛不来这补',
    '幼儿园，做梦得等午睡',
    '药房，不在旁边，就在这',
    '面馆，面不归我管',
    '服装，不帮人告状',
    '打印，不分子丑寅卯',
    '超市，布在二楼',
    '烤鸭，它已经不鸣了',
  ],
  wrong: ['这个字没错，就是歪了点', '也没错，还有半条街呢，别催', '不改了，招牌我拿回家当桌子'],
  bubbles: { talkEnd: { at: [-150, 20], tail: 'left', voice: 'man' } },
  lines: {
    start: ['', '一晚上写了一条街，手有点飘'],
    odd: ['', '还剩一个，大酉店是卖啥的'],
    hold: ['', '按久一点，墨水快没了'],
    held1: ['', '酒店，三点水让雨冲走了'],
    end: ['talkEnd', '放心，我自己的招牌肯定没错'],
  },
  messageAt: [-60, -470],
  element: {
    brush: picture('icon:paintbrush', { at: [220, -560], size: 130 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('street', 'night')) },
});
