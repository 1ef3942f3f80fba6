import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Profiler } from 'react';
import { useForm } from 'react-hook-form';
import { object, string, type ObjectShape } from 'yup';
import { InputForm } from './InputForm';
import { useYupValidationResolver } from './useYupValidationResolver';

const names = Array.from({ length: 10 }, (_, index) => `field${index}`);
const rule = string().min(4, 'At least 4').matches(/^\d*$/, 'Digits only').max(6, 'At most 6');
const schema = object(Object.fromEntries(names.map((name) => [name, rule])) as ObjectShape);

function TenFields({ onDraw }: { onDraw: (name: string) => void }) {
  const resolver = useYupValidationResolver<Record<string, string>>(schema);
  const { control } = useForm({ mode: 'onChange', resolver, defaultValues: {} });
  return names.map((name) => (
    <Profiler key={name} id={name} onRender={onDraw}>
      <InputForm name={name} control={control} label={name} helpText="Help" />
    </Profiler>
  ));
}

it('draws only the field that is typed in, with the last rule that it breaks', async () => {
  const drawn = new Set<string>();
  render(<TenFields onDraw={(name) => drawn.add(name)} />);
  expect(drawn.size).toBe(10);
  drawn.clear();

  fireEvent.changeText(screen.getByLabelText('field3'), 'a');
  expect(await screen.findByText('Digits only')).toBeVisible();
  fireEvent.changeText(screen.getByLabelText('field3'), '1');
  expect(await screen.findByText('At least 4')).toBeVisible();
  fireEvent.changeText(screen.getByLabelText('field3'), '1234');
  await waitFor(() => expect(screen.getAllByText('Help').length).toBe(10));
  expect([...drawn]).toEqual(['field3']);
});

it('does not take a fault in a rule for an invalid value', async () => {
  const broken = string().test(() => {
    throw new TypeError('No such bank');
  });
  const { result } = renderHook(() => useYupValidationResolver(object({ bank: broken })));
  const check = result.current({ bank: '' }, undefined, { fields: {}, shouldUseNativeValidation: false });
  await expect(check).rejects.toThrow('No such bank');
});
