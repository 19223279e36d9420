// A matchmaker for idioms that have an animal in them and have lost their other half. Whoever looks tempting
// is the wrong one. When all are married off, she is left, and so is the gardener.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

export default wordHalvesScene({
  id: 23439,
  name: '词语找对象',
  title: '给二十个成语找到另一半',
  levelType: '搞笑',
  view: {
    at: [0, -80],
    width: 640,
    of: {
      park: picture(backdrop('park')),
      matchmaker: figure(
        person('oldWoman', {
          color: 'red',
          mood: 'wink',
          slots: { fan: { icon: 'folding-hand-fan', at: 'handRight', size: 130 } },
        }),
        { at: [-120, -400] },
      ),
      snake: picture('icon:snake', { at: [150, -60], size: 200 }),
    },
  },
  teller: 'oldWoman',
  bubbles: {},
  columns: 4,
  lines: { start: ['', '这些成语都单身，我来说媒'], end: ['', '都成双了，那我呢'] },
  list: [
    ['画蛇', '添足', undefined, '蛇说它不买鞋'],
    ['画龙', '点睛', undefined, '终于看清路了'],
    ['狐假', '虎威', undefined, '全靠后台硬'],
    ['守株', '待兔', undefined, '兔子今天请假'],
    ['亡羊', '补牢', undefined, '羊没了，门是新的'],
    ['对牛', '弹琴', undefined, '牛给了差评'],
    ['井底', '之蛙', undefined, '天就这么大'],
    ['鹤立', '鸡群', undefined, '合影站最后一排'],
    ['鸡飞', '狗跳', undefined, '邻居又来敲门了'],
    ['马到', '成功', undefined, '马到了，人还堵着'],
    ['打草', '惊蛇', undefined, '它正睡午觉呢'],
    ['杯弓', '蛇影', undefined, '喝口茶都能吓着'],
    ['虎头', '蛇尾', undefined, '像我的暑假作业'],
    ['龙飞', '凤舞', undefined, '这是签名，不是画'],
    ['如鱼', '得水', undefined, '它本来就在水里'],
    ['惊弓', '之鸟', undefined, '看见彩虹都绕着飞'],
    ['叶公', '好龙', undefined, '龙来了，他在床底'],
    ['塞翁', '失马', undefined, '丢一匹，回来两匹'],
    ['指鹿', '为马', undefined, '鹿都听糊涂了'],
    ['老马', '识途', undefined, '没信号，问它'],
  ],
  game: { park: picture(backdrop('park')) },
});
