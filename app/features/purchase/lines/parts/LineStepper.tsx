import { QuantityStepper } from 'app/components/form/QuantityStepper';

interface LineStepperProps {
  quantity: number;
  min?: number;
  max?: number;
  onStep: (quantity: number) => void;
}

/** The pieces of a line. */
export const LineStepper = ({ quantity, min = 0, max = Infinity, onStep }: LineStepperProps) => (
  <QuantityStepper
    value={quantity}
    min={min}
    max={max}
    // Pieces may be fractions, whose last step is a shorter one. What lies beyond a bound comes back step by step.
    onChange={(next) => onStep(next > quantity ? Math.min(next, max) : Math.max(next, min))}
    style={{ width: 96, height: 28 }}
  />
);
