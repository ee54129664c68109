import { Task, type TaskProps } from './Task';

interface TaskCarouselCellProps
  extends Pick<TaskProps, 'header' | 'onPress' | 'testID' | 'product' | 'width' | 'analytics'> {
  subheader?: string;
  leftIcon?: TaskProps['LeftIcon'];
}

export const TaskCarouselCell = (props: TaskCarouselCellProps) => {
  const { subheader, leftIcon, width = 300, ...rest } = props;
  return <Task {...rest} subHeader={subheader} LeftIcon={leftIcon} width={width} />;
};
