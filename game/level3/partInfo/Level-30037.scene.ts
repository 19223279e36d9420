/*
 * Supplies the pictures and texts with which `matchGirl` builds this scene: a street at night, a
 * lit street lamp, wood, leaves and a brick house drawn from rectangles. Odd rows of bricks are
 * shifted by 80, half of the spacing of 160, to make a bond.
 */
import { rect } from '../../../art/draw.ts';
import { drawing, drawProp } from '../../../art/index.ts';
import { backdrop } from '../../../workshop/kit/index.ts';
import { matchGirl } from './matchGirl.scene.ts';

/** Brick, with snow on its ledge. */
const house = drawing(
  () =>
    rect(0, 20, 900, 440, '#6d4c62') +
    [0, 1, 2, 3, 4, 5, 6]
      .flatMap(row =>
        [0, 1, 2, 3, 4, 5].map(i => rect(30 + i * 160 + (row % 2) * 80, 66 + row * 56, 54, 16, '#7b586e', 4)),
      )
      .join('') +
    rect(0, 0, 900, 30, '#dfe9fa', 14),
  () => ({ x: 0, y: 0, width: 900, height: 460 }),
);

/**
 * The keys are step numbers: 1 to 8 warm her, 9 and 10 are cold. A warm entry holds the thing's
 * name, the line when it helps and the line when that is over; the lamp of step 1 burns her
 * fingers and then goes off duty.
 */
export default matchGirl({
  id: 30037,
  name: '卖火柴的小女孩',
  title: '别让女孩冻着',
  street: backdrop('street', 'night'),
  house,
  lamp: drawProp('streetLamp', { on: 1 }),
  wood: 'icon:wood',
  leaves: 'icon:fallen-leaf',
  warms: {
    1: ['路灯', '路灯借我烤烤，真烫手', '它到点下班，灭了'],
    2: ['月亮', '月亮也是灯，就是瓦数小', '它说它也怕冷'],
    3: ['木头', '火柴点木头，总算开张了', '用掉一根，亏了'],
    4: ['手机', '开着三个游戏，手机真暖', '没电了，也没热了'],
    5: ['雪堆', '堆个雪屋，屋里就没风了', '物业来了，让我拆了'],
    6: ['树叶', '树叶塞衣服里，就是羽绒服', '里面还有只虫，它也暖和'],
    7: ['坛子', '一坛热汤，暖到手指头', '喝完更饿了'],
    8: ['热饮', '热可可，从鼻子暖到脚', '喝太快，脚还没收到通知'],
  },
  cold: { 9: '水壶是冰的，里面是雪', 10: '冰可乐，牙都冻住了' },
});
