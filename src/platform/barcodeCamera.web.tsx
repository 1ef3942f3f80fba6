import { useState } from 'react';
import { View } from 'react-native';
import type { BarcodeCameraProps } from './barcodeCameraProps';

const control = { height: 36, padding: '0 10px', border: 0, borderRadius: 8, font: '13px Poppins-Regular, sans-serif' };
const button = { ...control, flex: 1, padding: 0, background: '#dfe3e6', color: '#1f2123', cursor: 'pointer' };

/** Stands for the camera: a person types what it "reads". What is laid over it must let touches through. */
export function BarcodeCamera({ onRead, onRefused, isTorchOn, style }: BarcodeCameraProps) {
  const [data, setData] = useState('');
  const backgroundColor = isTorchOn ? '#6b7379' : '#3d4245';
  return (
    <View style={[{ alignItems: 'center', justifyContent: 'center', backgroundColor }, style]}>
      <form
        onSubmit={(event) => {
          event.preventDefault();
          if (data) onRead({ data });
        }}
        style={{ display: 'flex', flexWrap: 'wrap', gap: 8, width: 232 }}
      >
        <input
          aria-label="Código frente a la cámara"
          placeholder="Código frente a la cámara"
          value={data}
          onChange={(event) => setData(event.target.value)}
          style={{ ...control, flex: '1 0 80%', minWidth: 0 }}
        />
        <button type="submit" style={button}>
          Leer código
        </button>
        <button type="button" onClick={() => onRefused()} style={button}>
          Negar cámara
        </button>
      </form>
    </View>
  );
}
