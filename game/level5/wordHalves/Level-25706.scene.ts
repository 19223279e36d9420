// Sixteen animals and fruits have got into idioms where they don't belong, and everybody understands them all the same. The teacher is a goose.

import { backdrop, picture } from '../../../workshop/kit/index.ts';
import { wordHalvesScene } from './wordHalves.scene.ts';

const icon = (name: string, x: number, y: number, size: number) => picture(`icon:${name}`, { at: [x, y], size });

export default wordHalvesScene({
  id: 25706,
  name: '谐音梗不扣钱',
  title: '拼出十六个谐音成语',
  levelType: '搞笑',
  view: {
    at: [0, 0],
    width: 700,
    of: { room0: picture(backdrop('classroom')), a0: icon('duck', -90, 0, 190), b0: icon('mountain', 110, 0, 190) },
  },
  bubbles: {},
  lines: { start: ['', '谐音梗今天不扣钱，随便拼'], end: ['', '鹅，我是说，饿，下课吃饭'] },
  place: size => picture('plate', { size }),
  list: [
    ['鸡不', '可失', { a: icon('chicken', -22, 14, 104), b: icon('hourglass-done', 26, -20, 96) }],
    ['鸭力', '山大', { a: icon('duck', -22, 14, 104), b: icon('mountain', 26, -20, 96) }],
    ['牛转', '乾坤', { a: icon('ox', -22, 14, 104), b: icon('globe-showing-asia-australia', 26, -20, 96) }],
    ['羊眉', '吐气', { a: icon('ewe', -22, 14, 104), b: icon('wind-face', 26, -20, 96) }],
    ['猴来', '居上', { a: icon('monkey', -22, 14, 104), b: icon('1st-place-medal', 26, -20, 96) }],
    ['熊心', '壮志', { a: icon('bear', -22, 14, 104), b: icon('flexed-biceps', 26, -20, 96) }],
    ['鲸天', '动地', { a: icon('spouting-whale', -22, 14, 104), b: icon('volcano', 26, -20, 96) }],
    ['蝶蝶', '不休', { a: icon('butterfly', -22, 14, 104), b: icon('speech-balloon', 26, -20, 96) }],
    ['莓飞', '色舞', { a: icon('strawberry', -22, 14, 104), b: icon('woman-dancing', 26, -20, 96) }],
    ['梨所', '当然', { a: icon('pear', -22, 14, 104), b: icon('thumbs-up', 26, -20, 96) }],
    ['橙心', '诚意', { a: icon('tangerine', -22, 14, 104), b: icon('red-heart', 26, -20, 96) }],
    ['蕉头', '烂额', { a: icon('banana', -22, 14, 104), b: icon('head-bandage', 26, -20, 96) }],
    ['瓜目', '相看', { a: icon('watermelon', -22, 14, 104), b: icon('eyes', 26, -20, 96) }],
    ['兔飞', '猛进', { a: icon('rabbit', -22, 14, 104), b: icon('rocket', 26, -20, 96) }],
    ['鱼过', '天晴', { a: icon('fish', -22, 14, 104), b: icon('sun', 26, -20, 96) }],
    ['猪联', '璧合', { a: icon('pig', -22, 14, 104), b: icon('handshake', 26, -20, 96) }],
  ],
  game: { room: picture(backdrop('classroom')) },
});
