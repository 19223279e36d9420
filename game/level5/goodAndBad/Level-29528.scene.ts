// A snowman is gone, and twelve neighbours know something about it. Six have a share in it. What has driven it
// into the fridge is the scarf that grandmother has knitted for it.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { goodAndBad } from './goodAndBad.scene.ts';

export default goodAndBad({
  id: 29528,
  name: '凶手就在其中',
  title: '找出害雪人的六个人',
  levelType: '动脑',
  view: {
    at: [0, -110],
    width: 700,
    of: {
      park: picture(backdrop('park')),
      puddle: picture('puddle', { at: [60, -230], size: 330 }),
      head: picture('snowmanHead', { at: [70, -120], size: 190 }),
      child: figure(person('boy', { mood: 'cry' }), { at: [-180, -400] }),
    },
  },
  place: backdrop('park'),
  banner: '找出全部凶手',
  hasSeats: true,
  tips: ['选坏人，点击厨师、大妈、司机、护士、快递员、警察'],
  lines: {
    start: '雪人没了，小孩看见谁动了手',
    choose: '请先选择好人或坏人',
    win: '雪人躲进冰箱，说围巾太热',
  },
  endings: {
    // Above grandmother's card, which tells whose scarf it is.
    after_win: picture(
      collage(
        [drawProp('fridge', { open: 1, inside: [] }), 0, 0, 350],
        ['snowmanHead', -42, 44, 112],
        ['icon:scarf', -37, -21, 86],
      ),
      { at: [0, 82], hidden: true },
    ),
  },
  people: [
    { name: '护士', who: person('nurse', { mood: 'happy' }), isBad: true, says: '它才零度，我给它炖到三十七度' },
    { name: '小孩', who: person('boy', { mood: 'cry' }), says: '一个颠勺，一个头上长弹簧' },
    { name: '老师', who: person('teacher', { mood: 'bored' }), says: '我在改作业，雪人交的白卷' },
    { name: '大爷', who: person('oldMan', { mood: 'worried' }), says: '老说到楼下了的，藏着把铲子' },
    { name: '明星', who: person('beauty', { mood: 'smug' }), says: '它抢我镜头，我可没动手' },
    { name: '厨师', who: person('chef', { mood: 'shy' }), isBad: true, says: '我借点冰，撞它的天天拉人不送货' },
    { name: '警察', who: person('policeman', { mood: 'wink' }), isBad: true, says: '我坐下歇会儿，它就塌了' },
    { name: '奶奶', who: person('oldWoman', { mood: 'sad' }), says: '我给它织了围巾，怕它冷' },
    {
      name: '司机',
      who: person('father', { mood: 'worried', color: 'green' }),
      isBad: true,
      says: '我借个鼻子，炖它的老说不疼',
    },
    {
      name: '和尚',
      who: person('man', { mood: 'neutral', wears: 'scholar', color: 'orange', hair: 'none' }),
      says: '它走得很安静，地上有点湿',
    },
    {
      name: '大妈',
      who: person('mother', { mood: 'smug', color: 'red', slots: { curlers: { look: 'curlersHat' } } }),
      isBad: true,
      says: '我吹头发，别冤枉嘴上挂霜的',
    },
    {
      name: '快递员',
      who: person('man', { mood: 'shy', wears: 'overalls' }),
      isBad: true,
      says: '敬个礼收走我铲子的，也有份',
    },
  ],
});
