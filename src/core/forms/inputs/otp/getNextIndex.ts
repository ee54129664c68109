interface Step {
  numDigitsAdded: number;
  index: number;
  passcodeLength: number;
}

export const getNextIndex = ({ numDigitsAdded, index, passcodeLength }: Step) =>
  Math.min(index + numDigitsAdded, passcodeLength - 1);
