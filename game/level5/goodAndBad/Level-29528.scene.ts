// A snowman is gone, and twelve neighbours know something about it. They live as their cards lie, and the six who have a share
// in it lie whenever they speak: whoever they call innocent was it. What has driven it into the fridge is the scarf that
// grandmother has knitted for it.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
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
  tips: ['点击“选坏人”，再点击厨师、大妈、司机、护士、快递员、警察'],
  lines: {
    start: '雪人没了，小孩看见谁动了手',
    choose: '请先选择好人或坏人',
    win: '雪人躲进冰箱，说围巾太热',
  },
  endings: {
    // Above grandmother's card, which tells whose scarf it is.
    after_win: group(
      {
        panel: picture(drawing(() => rect(-190, -205, 380, 410, '#fff6e3', 40))),
        fridge: picture(
          collage(
            [drawProp('fridge', { open: 1, inside: [] }), 0, 0, 350],
            ['snowmanHead', -42, 44, 112],
            ['icon:scarf', -37, -21, 86],
          ),
        ),
      },
      { at: [0, 82], hidden: true },
    ),
  },
  people: [
    { name: '明星', who: person('beauty', { mood: 'smug' }), says: '它抢我镜头，可我没动手' },
    { name: '护士', who: person('nurse', { mood: 'happy' }), isBad: true, says: '我没给它退烧，右边那位也清白' },
    { name: '厨师', who: person('chef', { mood: 'shy' }), isBad: true, says: '我汤里没它鼻子，楼下也清白' },
    { name: '警察', who: person('policeman', { mood: 'wink' }), isBad: true, says: '我没坐它头上，它自己塌的' },
    { name: '小孩', who: person('boy', { mood: 'cry' }), says: '楼下给它吹热风，楼上也有份' },
    {
      name: '快递员',
      who: person('man', { mood: 'shy', wears: 'overalls' }),
      isBad: true,
      says: '没寄它去海边，这层没别的坏人',
    },
    {
      name: '司机',
      who: person('father', { mood: 'worried', color: 'green' }),
      isBad: true,
      says: '我没请它吹暖气，楼上最清白',
    },
    {
      name: '大妈',
      who: person('mother', { mood: 'smug', color: 'red', slots: { curlers: { look: 'curlersHat' } } }),
      isBad: true,
      says: '我这是自来卷，左边那位也清白',
    },
    { name: '大爷', who: person('oldMan', { mood: 'worried' }), says: '他们说没干，我耳背，听成干了' },
    {
      name: '和尚',
      who: person('man', { mood: 'neutral', wears: 'scholar', color: 'orange', hair: 'none' }),
      says: '它走得很安静，地上有点湿',
    },
    { name: '奶奶', who: person('oldWoman', { mood: 'sad' }), says: '我给它织了围巾，怕它冷' },
    { name: '老师', who: person('teacher', { mood: 'bored' }), says: '坏人写的检讨，我全打了叉' },
  ],
});
